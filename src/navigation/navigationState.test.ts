import {
  getStateUntilRoute,
  getUsableParams,
  isDrawerRoute,
  type AnyNavigationState as State,
} from './navigationState';
import { MAIN_STACK_ROUTES } from './routes/routeNames';

test('getStateUntilRoute finds the deepest level of the focused path, and none beside it', () => {
  const deep: State = { index: 1, routes: [{ name: 'Lesson' }, { name: 'Settings' }] };
  const aside: State = { routes: [{ name: 'Scanner' }] };
  const root: State = {
    index: 1,
    routes: [
      { name: 'Lesson', state: aside },
      { name: 'Entry', state: deep },
    ],
  };

  expect(getStateUntilRoute(root, 'Lesson')).toBe(deep);
  expect(getStateUntilRoute(root, 'Scanner')).toBeUndefined();
});

test('getUsableParams leaves out what addresses a nested navigator', () => {
  expect(getUsableParams({ screen: 'LessonSummary', params: {}, lessonId: 'a' })).toEqual({ lessonId: 'a' });
});

test.each([
  ['Settings', ['Settings'], true],
  ['Settings', ['Home', 'Settings'], false],
  ['LessonSearch', ['LessonSearch'], false],
])('isDrawerRoute of %s in %j is %s, also from a tab inside it', (routeName, stack, expected) => {
  const mainStack = {
    getState: () => ({ routeNames: Object.keys(MAIN_STACK_ROUTES), routes: stack.map((name) => ({ name })) }),
    getParent: () => undefined,
  };
  const tabs = { getState: () => ({ routeNames: ['Tab'], routes: [{ name: 'Tab' }] }), getParent: () => mainStack };

  expect(isDrawerRoute({ routeName, navigation: mainStack })).toBe(expected);
  expect(isDrawerRoute({ routeName, navigation: tabs })).toBe(expected);
});
