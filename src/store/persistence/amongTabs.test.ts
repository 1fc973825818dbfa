import type { Tab } from '#/platform/storage/tabs';
import { createLessonSuggestion } from '#/services/lesson-suggestions/actions';
import { SEND_CREATE_LESSON_SUGGESTION } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import { getAllUnsentWork } from '#/store/unsentWork';
import { choiceQuestion } from '#test/fixtures/progress';
import { signIn, startServer } from '#test/testApp';
import { shareAmongTabs } from './amongTabs';
import { buildPersistenceConfig } from './config';

afterEach(() => jest.useRealTimers());

test('the work of a closed tab comes in once, also while the disk is too full to keep it', async () => {
  const server = await startServer();
  const closed = initStore();
  signIn(closed, server);
  const suggestion = closed.dispatch(createLessonSuggestion(choiceQuestion('why')));
  const left = JSON.stringify({ unsentWork: getAllUnsentWork(closed.getState()) });
  const store = initStore();
  signIn(store, server);
  const pending = () => Object.values(store.getState().lessonsSuggestion.lessonsSuggestionTemp);
  const tab: Tab = {
    write: async () => {
      throw new Error('The disk is full');
    },
    listLeftBehind: async () => ['tab:closed'],
    takeOver: (_key, take) => take(left),
    isAlone: async () => true,
    tell: () => {},
    onNews: () => {},
  };

  jest.useFakeTimers();
  await shareAmongTabs(tab, store, buildPersistenceConfig(undefined, undefined), async () => {});
  expect(pending()).toEqual([suggestion]);

  store.dispatch({ type: resolve(SEND_CREATE_LESSON_SUGGESTION), payload: {}, originalData: pending()[0]! });
  await jest.advanceTimersByTimeAsync(20_000);
  expect(pending()).toEqual([]);
});
