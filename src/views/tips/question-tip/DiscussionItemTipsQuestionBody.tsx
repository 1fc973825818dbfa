import Check from 'lucide-react-native/icons/check';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Discussion, PublicUser } from '#/models/discussions/discussion';
import { getTranslatedValue, isDiscussionLoading, isTranslateEnabled } from '#/models/discussions/selectors';
import { forumName, getUserAlias } from '#/models/user/displayNames';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { translateComment } from '#/services/discussions/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { goodAnswerColor, newNeutral00, newNeutral60, newNeutral100 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { MarkdownRenderer } from '#/views/content/markdown/MarkdownRenderer';

type Props = {
  discussion: Discussion;
  author: Partial<PublicUser> | undefined;
  goToProfileOnPress?: boolean;
  isCheckedAnswerOnWidget?: boolean;
  style?: StyleProp<ViewStyle>;
};

const CheckIcon = lineIcon(Check, { strokeWidth: 3.5, defaultFill: goodAnswerColor });

export function DiscussionItemTipsQuestionBody(props: Props) {
  const { discussion, author } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const translation = useAppSelector((state) => getTranslatedValue(state, discussion._id));
  const canTranslate = useAppSelector((state) => isTranslateEnabled(state, discussion));
  const isLoading = useAppSelector((state) => isDiscussionLoading(state, discussion));
  const profileId = props.goToProfileOnPress ? discussion._userId : undefined;
  const name = (
    <Text numberOfLines={1} style={styles.name}>
      {getUserAlias(author) ?? forumName(author)}
    </Text>
  );

  return (
    <View style={[styles.box, props.style]}>
      <View style={styles.header}>
        {profileId ? (
          <Touchable onPress={() => dispatch(pushUserProfilePage({ profileId }))} style={styles.shrinking}>
            {name}
          </Touchable>
        ) : (
          name
        )}
        {props.isCheckedAnswerOnWidget && <CheckIcon style={styles.check} />}
        {isLoading && (
          <ActivityIndicator
            aria-label={discussion.toCreate ? t('global-user:comment.sending') : t('global-user:loading')}
            size={14}
            color={design.mainColor}
          />
        )}
      </View>
      <MarkdownRenderer design={design} text={translation || discussion.title} fontSize={14} selectable={false} />
      {canTranslate && (
        <LinkButton
          text={t('global-user:translate')}
          textColor={newNeutral60}
          onPress={() => fireAndForget(dispatch(translateComment(discussion)))}
          style={styles.translate}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 12, paddingTop: 8, paddingBottom: 4, borderRadius: 8, backgroundColor: newNeutral00 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  shrinking: { flexShrink: 1 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: newNeutral100 },
  check: { width: 16, height: 16 },
  translate: { alignSelf: 'flex-start', marginBottom: 4 },
});
