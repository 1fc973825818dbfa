import { LayoutAnimation, type LayoutAnimationConfig, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getNotionImage } from '#/models/chapters/chapterImages';
import { getNotionTodoList } from '#/models/chapters/notions';
import { upsert } from '#/models/helpers/collections';
import { getCurrentChapter } from '#/models/lessons/lessonChapters';
import type { TaskTracking } from '#/models/progress/lessonActive';
import { isAchieved } from '#/models/progress/lessonSuccess';
import { arrangeTasks } from '#/models/progress/todoTasks';
import { getTodoListTasksTracking } from '#/models/progress/trackings';
import { getCurrentLessonActive, updateTodoListTasksTracking } from '#/services/active-lessons/progressActions';
import { useAppDispatch } from '#/store/hooks';
import { Text } from '#/views/components/text/Text';
import { TipArticleView } from '../../frame/TipArticleView';
import type { PageProps } from '../../pageProps';
import { TodoTaskLine } from './TodoTaskLine';

type Props = PageProps<'lesson' | 'lessonActive' | 'chapterIdx' | 'notionIdx'>;

const GLIDE: LayoutAnimationConfig = {
  duration: 800,
  update: { type: 'spring', springDamping: 0.8, property: 'scaleXY', delay: 200 },
};

/** Tasks to tick off. The ticks live in the learner's record, and travel with it. */
export function ChapterTodoListContent({ notion, design, lesson, lessonActive, chapterIdx = 0 }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const todoList = getNotionTodoList(notion);
  if (!lesson || !todoList.tasks?.length) return null;

  const chapterId = getCurrentChapter(lesson, chapterIdx)?._id;
  const ticks = getTodoListTasksTracking(lessonActive, chapterId, notion._id);
  const check = (entry: TaskTracking) => {
    const record = dispatch(getCurrentLessonActive(lessonActive));
    const stored = getTodoListTasksTracking(record, chapterId, notion._id, false);
    const tasksTracking = upsert(stored, entry, ({ guid }) => guid === entry.guid);
    if (!todoList.previousTaskMustBeDone) LayoutAnimation.configureNext(GLIDE);
    dispatch(
      updateTodoListTasksTracking({ chapterId, contentPageId: notion._id, lessonActive: record, tasksTracking }),
    );
  };

  return (
    <TipArticleView
      design={design}
      title={notion.name}
      imageUrl={getNotionImage(notion, 'site')}
      thumbnailImageUrl={getNotionImage(notion, 'mobile')}
      isImageDisabled={notion.iconsDisabled}
      hasCoverAlways
    >
      <Text style={[styles.instruction, { color: design.mainColor }]}>
        {t('global-user:lesson.chapter.todoList.instruction')}
      </Text>
      <View style={styles.lines}>
        {arrangeTasks(todoList, ticks).map(({ task, isLocked }) => (
          <TodoTaskLine
            key={task.guid}
            task={task}
            taskTracking={ticks[task.guid]}
            disabled={isLocked}
            toggleDisabled={isAchieved(lesson, lessonActive)}
            onCheck={check}
          />
        ))}
      </View>
    </TipArticleView>
  );
}

const styles = StyleSheet.create({
  instruction: { paddingVertical: 24, fontSize: 12, fontWeight: 'bold', textAlign: 'center' },
  lines: { gap: 10, paddingHorizontal: 20, paddingBottom: 20 },
});
