import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { IChallenge } from '#/models/challenge/challenge';
import type { Chapter } from '#/models/chapters/chapter';
import { isEntryQuizzCompleted } from '#/models/chapters/chapterProgress';
import type { Design } from '#/models/design/design';
import { isPreviewEnvironment } from '#/models/launch/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { allChaptersCompleted, getNbChapterCompleted } from '#/models/lessons/progression';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isAchieved } from '#/models/progress/lessonSuccess';
import {
  closeFinishedLesson,
  goToEntryQuizz,
  goToLessonContent,
  goToLessonFinishSimple,
} from '#/navigation/actions/lesson';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';
import { LessonDiscussionBubble } from './LessonDiscussionBubble';

type Props = {
  lesson: Lesson;
  lessonActive: LessonActive | undefined;
  design: Design;
  challenge?: IChallenge;
  firstIncompleteChapter: Chapter | undefined;
  firstIncompleteChapterIndex: number;
  style?: StyleProp<ViewStyle>;
};

export function SummaryToolbar(props: Props) {
  const { lesson } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isPreview = useAppSelector(isPreviewEnvironment);
  const { label, step } = getNextStep(props);
  const takeStep = useStableCallback(() => dispatch(step));
  return (
    <View style={[styles.row, props.style]}>
      <RoundedButton
        text={t(`global-user:lesson.chapter.button.${label}`)}
        onPress={takeStep}
        debounceTime={725}
        showsPressFirst
        look="primary"
        btnStyle={styles.button}
        textStyle={styles.label}
      />
      {!isPreview && <LessonDiscussionBubble lesson={lesson} />}
    </View>
  );
}

function getNextStep({ lesson, lessonActive, challenge, firstIncompleteChapter, firstIncompleteChapterIndex }: Props) {
  if (isAchieved(lesson, lessonActive)) return { label: 'close', step: closeFinishedLesson() } as const;
  if (allChaptersCompleted(lesson, lessonActive)) return { label: 'finish', step: goToLessonFinishSimple() } as const;

  const open = isEntryQuizzCompleted(firstIncompleteChapter, lessonActive) ? goToLessonContent : goToEntryQuizz;
  return {
    label: getNbChapterCompleted(lesson, lessonActive) > 0 ? 'continue' : 'start',
    step: open({ lesson, lessonActive, challenge, chapterIndex: firstIncompleteChapterIndex }),
  } as const;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  button: { flex: 1, height: 46, borderRadius: 23 },
  label: { fontSize: 16, fontWeight: 'bold' },
});
