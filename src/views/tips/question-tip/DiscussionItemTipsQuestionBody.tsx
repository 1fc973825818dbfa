import Check from 'lucide-react-native/icons/check';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Discussion, PublicUser } from '#/models/discussions/discussion';
import { getTranslatedValue } from '#/models/discussions/selectors';
import { useAppSelector } from '#/store/hooks';
import { lineIcon } from '#/views/components/icons/icon';
import { goodAnswerColor } from '#/views/components/theme/palette';
import { PostBubble } from '#/views/feed/discussions/list/PostBubble';

type Props = {
  discussion: Discussion;
  author: Partial<PublicUser> | undefined;
  goToProfileOnPress?: boolean;
  isCheckedAnswerOnWidget?: boolean;
  style?: StyleProp<ViewStyle>;
};

const CheckIcon = lineIcon(Check, { strokeWidth: 3.5, defaultFill: goodAnswerColor });

export function DiscussionItemTipsQuestionBody({ discussion, isCheckedAnswerOnWidget, ...bubble }: Props) {
  const translation = useAppSelector((state) => getTranslatedValue(state, discussion._id));
  return (
    <PostBubble
      {...bubble}
      post={discussion}
      text={translation || discussion.title}
      aside={isCheckedAnswerOnWidget && <CheckIcon style={styles.check} />}
    />
  );
}

const styles = StyleSheet.create({ check: { width: 16, height: 16 } });
