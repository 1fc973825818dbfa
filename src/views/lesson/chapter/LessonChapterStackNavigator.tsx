import type { RouteProp } from '@react-navigation/native';
import { createCustomStackNavigator } from '#/navigation/factories/createCustomStackNavigator';
import { getUsableParams } from '#/navigation/navigationState';
import { LESSON_CHAPTER_STACK_ROUTES } from '#/navigation/routes/routeNames';
import type { ChapterStackParams, LessonStackParams } from '#/navigation/routes/routeParams';
import { LessonEndQuizzScreen, LessonEntryQuizzScreen } from '../quizz/quizzScreens';
import { LessonContentScreen } from './content/LessonContentScreen';
import { LessonChapterRoutesContext } from './LessonChapterRoutesContext';
import { LessonChapterWrapper } from './LessonChapterWrapper';

const Stack = createCustomStackNavigator<ChapterStackParams>();
const { EntryQuizz, Content, EndQuizz } = LESSON_CHAPTER_STACK_ROUTES;

export function LessonChapterStackNavigator({ route }: { route: RouteProp<LessonStackParams, 'LessonChapter'> }) {
  const params = getUsableParams(route.params);
  // Only the deepest screen's parameters reach the address, whose path holds these two already.
  const { lessonId: _lessonId, chapterIndex: _chapterIndex, ...playMode } = params;
  return (
    <LessonChapterRoutesContext value={params}>
      <Stack.Navigator WrapperComponent={LessonChapterWrapper}>
        <Stack.Screen
          name={EntryQuizz}
          component={LessonEntryQuizzScreen}
          initialParams={{ ...playMode, questionIndex: 0 }}
        />
        <Stack.Screen
          name={Content}
          component={LessonContentScreen}
          initialParams={{ ...playMode, contentPageIndex: 0 }}
        />
        <Stack.Screen
          name={EndQuizz}
          component={LessonEndQuizzScreen}
          initialParams={{ ...playMode, questionIndex: 0 }}
        />
      </Stack.Navigator>
    </LessonChapterRoutesContext>
  );
}
