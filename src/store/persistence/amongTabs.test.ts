import { createNewTip } from '#/models/tips/tipFactories';
import type { Tab } from '#/platform/storage/tabs';
import { createLessonSuggestion } from '#/services/lesson-suggestions/actions';
import { createLocalTip } from '#/services/tips/editing/localActions';
import { SEND_CREATE_LESSON_SUGGESTION } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import { getAllUnsentWork } from '#/store/unsentWork';
import { choiceQuestion } from '#test/fixtures/progress';
import { signIn, startServer } from '#test/testApp';
import { shareAmongTabs } from './amongTabs';
import { buildPersistenceConfig } from './config';

afterEach(() => jest.useRealTimers());

/** A tab with a suggestion and the draft of a tip is gone, and another one finds what it has left. */
async function start() {
  const server = await startServer();
  const closed = initStore();
  signIn(closed, server);
  const suggestion = closed.dispatch(createLessonSuggestion(choiceQuestion('why')));
  const draft = createNewTip({ tipsType: 'question' });
  closed.dispatch(createLocalTip(draft));

  const store = initStore();
  signIn(store, server);
  let left: string | undefined = JSON.stringify({ unsentWork: getAllUnsentWork(closed.getState()) });
  const tab = {
    write: async () => {},
    listLeftBehind: async () => (left ? ['tab:closed'] : []),
    takeOver: async (_key, take) => {
      left = left && (await take(left));
    },
    isSeen: (): boolean => true,
    isAlone: async () => true,
    tell: () => {},
    onNews: () => {},
  } satisfies Tab;
  jest.useFakeTimers();
  const share = () => shareAmongTabs(tab, store, buildPersistenceConfig(undefined, undefined), async () => {});
  const pending = () => Object.values(store.getState().lessonsSuggestion.lessonsSuggestionTemp);
  const drafts = () => Object.values(store.getState().memberTips.tempTips);
  return { store, tab, share, suggestion, draft, pending, drafts };
}

test('a tab in the background sends the work of a closed one, and leaves its drafts to whoever is looked at', async () => {
  const { tab, share, suggestion, draft, pending, drafts } = await start();
  tab.isSeen = () => false;
  await share();
  await jest.advanceTimersByTimeAsync(60_000);
  expect([pending(), drafts()]).toEqual([[suggestion], []]);

  tab.isSeen = () => true;
  await jest.advanceTimersByTimeAsync(20_000);
  expect([pending(), drafts()]).toEqual([[suggestion], [draft]]);
});

test('the work of a closed tab comes in once, also while the disk is too full to keep it', async () => {
  const { store, tab, share, suggestion, pending } = await start();
  tab.write = async () => {
    throw new Error('The disk is full');
  };

  await share();
  expect(pending()).toEqual([suggestion]);

  store.dispatch({ type: resolve(SEND_CREATE_LESSON_SUGGESTION), payload: {}, originalData: pending()[0]! });
  await jest.advanceTimersByTimeAsync(20_000);
  expect(pending()).toEqual([]);
});
