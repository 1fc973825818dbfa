import MessageCircleMore from 'lucide-react-native/icons/message-circle-more';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getFullScreenOpen } from '#/models/app-context/screenSelectors';
import { areCommentsAllowed } from '#/models/design/socialLearning';
import { getNbDiscussions } from '#/models/discussions/posts';
import { selectCommentFromLessonId } from '#/models/discussions/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { getUserId } from '#/models/user/selectors';
import { goToDiscussionListLesson } from '#/navigation/actions/discussions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { RootState } from '#/store/types';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { ACCESSIBILITY_VALID_HEIGHT } from '#/views/components/theme/accessibility';
import { useDesign } from '#/views/components/theme/useDesign';

const BubbleIcon = lineIcon(MessageCircleMore, { strokeWidth: 1.5 });

export function LessonDiscussionBubble({
  lesson,
  style,
}: {
  lesson: Lesson | undefined;
  style?: StyleProp<ViewStyle>;
}) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const isOffered = useAppSelector(areDiscussionsOffered);
  const count = useAppSelector((state) => getNbDiscussions(selectCommentFromLessonId(state, lesson?._id)));
  if (!isOffered || !lesson || lesson.forumDisable) return null;

  return (
    <Touchable
      aria-label={t('global-user:accessibilityLabel.discussions', { total: count })}
      onPress={() => dispatch(goToDiscussionListLesson({ _lessonId: lesson._id }))}
      style={[styles.bubble, style]}
    >
      <BubbleIcon fill={mainColor} style={styles.icon} />
      <Text style={[styles.count, { color: mainColor }]}>{count}</Text>
    </Touchable>
  );
}

const areDiscussionsOffered = (state: RootState) =>
  !getFullScreenOpen(state) && Boolean(getUserId(state)) && areCommentsAllowed(state);

const styles = StyleSheet.create({
  bubble: { height: ACCESSIBILITY_VALID_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 48, height: 48, padding: 6 },
  count: { fontSize: 16, fontWeight: 'bold' },
});
