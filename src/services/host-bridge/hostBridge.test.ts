/*
 * Feeds answers into a real store and checks which messages the subscription posts to the parent
 * window. No request is made: the resolved actions are dispatched by hand, and `postToParent` is a
 * spy whose calls are the result.
 */
import type { IntegrationType } from '#/models/launch/integrationTypes';
import type { LessonActive } from '#/models/progress/lessonActive';
import { hostPage } from '#/platform/browser/hostPage';
import {
  FETCH_ACTIVE_LESSONS,
  FETCH_EXTERNAL_TRACKING_UPDATE,
  FETCH_LESSON,
  INIT_INTEGRATION_ID,
  INIT_INTEGRATION_TYPE,
} from '#/store/ActionTypes';
import { batch } from '#/store/batch';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import type { DevServer } from '#dev-server/startDevServer';
import { attempt, choiceQuestion, right, wrong } from '#test/fixtures/progress';
import { configFor } from '#test/testApp';
import { saveAppParams } from '../launch/actions';
import { storeSubscription } from './hostBridge';

const question = choiceQuestion('why');
/**
 * Carries the id that `attempt()` refers to, so that record and lesson meet in one module.
 */
const lesson = {
  _id: attempt()._lessonId,
  private: true,
  status: 'online',
  chapters: [{ _id: 'chapter', quizz: { questions: [question] } }],
} as const;

function launchAs(integrationType: IntegrationType) {
  // Spying again on a method already spied on returns the same spy, so the calls of earlier tests
  // are cleared.
  const post = jest.spyOn(hostPage, 'postToParent').mockClear().mockReturnValue();
  const store = initStore();
  const appConfig = { ...configFor({ url: 'https://app.test' } as DevServer), hostOrigin: 'https://lms.test' };
  store.dispatch(saveAppParams({ appConfig, overrides: {} }));
  storeSubscription(store);
  // Seen by the subscriber between the two actions, a type without an id would count as
  // 'incomplete' and be posted.
  batch(() => {
    store.dispatch({ type: INIT_INTEGRATION_TYPE, integrationType });
    store.dispatch({ type: INIT_INTEGRATION_ID, integrationId: lesson._id });
  });
  return { store, messages: () => post.mock.calls.map(([message]) => message as { type: string; status?: string }) };
}

it.each(['sco-lesson', 'sco-track'] as const)('tells the time only, until a %s has progress', (integrationType) => {
  const { store, messages } = launchAs(integrationType);
  store.dispatch({ type: resolve(FETCH_LESSON), payload: lesson });
  // A record of another lesson fills the list of attempts but leaves the launched module without
  // one: its time adds up to 0 and no status is known.
  const results = [attempt({ _lessonId: 'another' })];
  store.dispatch({ type: resolve(FETCH_EXTERNAL_TRACKING_UPDATE), payload: { results } });
  expect(messages()).toEqual([{ type: 'UPDATE_SESSION_TIME', time: 0 }]);
});

// Each pair is the status followed by the completion. An attempt at 100 with a wrong answer is
// 'failed' and still 'completed'.
it.each<[Partial<LessonActive>, string[]]>([
  [{ answers: [right(question)] }, ['incomplete', 'incomplete']],
  [{ answers: [right(question)], achieved: 100 }, ['passed', 'completed']],
  [{ answers: [wrong(question)], achieved: 100 }, ['failed', 'completed']],
])('reports attempt %# once, and truly', (fields, statuses) => {
  const { store, messages } = launchAs('sco-lesson');
  store.dispatch({ type: resolve(FETCH_ACTIVE_LESSONS), payload: { results: [attempt(fields)] } });
  store.dispatch({ type: resolve(FETCH_LESSON), payload: lesson });
  // Messages without a status drop out, and a repeated one would lengthen the list.
  expect(messages().flatMap(({ status }) => status ?? [])).toEqual(statuses);
});
