import { createCustomStackNavigator } from '#/navigation/factories/createCustomStackNavigator';
import { getUsableParams } from '#/navigation/navigationState';
import { LESSON_STACK_ROUTES, ROUTER_ID } from '#/navigation/routes/routeNames';
import type { LessonStackParams, MainScreenProps } from '#/navigation/routes/routeParams';
import { LessonChapterStackNavigator } from './chapter/LessonChapterStackNavigator';
import { LessonDiagnosticSummary } from './finish/LessonDiagnosticSummary';
import { LessonRoutesContext } from './LessonRoutesContext';
import { LessonFinishChooser } from './stack/LessonFinishChooser';
import { LessonStackWrapper } from './stack/LessonStackWrapper';
import { LessonSummaryScreen } from './summary/LessonSummaryScreen';

const Stack = createCustomStackNavigator<LessonStackParams>();
const { Summary, Chapter, Finish, DiagnosticSummary } = LESSON_STACK_ROUTES;

export function LessonStackNavigator({ route }: MainScreenProps<'Lesson'>) {
  const params = getUsableParams(route.params);
  return (
    <LessonRoutesContext value={params}>
      <Stack.Navigator id={ROUTER_ID.LESSON_STACK} initialRouteName={Summary} WrapperComponent={LessonStackWrapper}>
        <Stack.Screen name={Summary} component={LessonSummaryScreen} initialParams={params} />
        <Stack.Screen name={Chapter} component={LessonChapterStackNavigator} initialParams={params} />
        <Stack.Screen name={Finish} component={LessonFinishChooser} initialParams={params} />
        <Stack.Screen name={DiagnosticSummary} component={LessonDiagnosticSummary} initialParams={params} />
      </Stack.Navigator>
    </LessonRoutesContext>
  );
}
