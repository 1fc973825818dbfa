import { lastValueFrom } from 'rxjs';
import { getActiveTips, getInitialIndexForTip, getTipsActiveToUpdate } from '#/models/tips/viewings/viewingSelectors';
import type { AppStore } from '#/store/types';
import { tipIdOf, tipViewings } from '#dev-server/seed/tips';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { startSignedInApp } from '#test/testApp';
import {
  answerTipsQuestion,
  displayTipsQuestion,
  fetchActiveTips,
  finishTips,
  sendCreateOrUpdateActiveTips,
  startTips,
} from './actions';

const tipId = tipIdOf('silence');

const send = (store: AppStore) =>
  lastValueFrom(store.dispatch(sendCreateOrUpdateActiveTips(getTipsActiveToUpdate(store.getState())[tipId]!)));

test('the viewer resumes where the learner left, and a finished tip starts again', async () => {
  const { store } = await startSignedInApp();
  const results = [{ type: 'choice-ref', value: 1 }] as const;
  const steps = [
    startTips(tipId),
    displayTipsQuestion(tipId, 'question'),
    answerTipsQuestion(tipId, 'question', results),
    displayTipsQuestion(tipId, 'question'),
    finishTips(tipId),
  ];

  const pages = steps.map((step) => {
    store.dispatch(step);
    return getInitialIndexForTip(store.getState(), tipId);
  });

  expect(pages).toEqual([0, 1, 2, 2, 0]);
  expect(getActiveTips(store.getState(), tipId)?.answers).toEqual([
    { _questionId: 'question', results, startTimeStamp: expect.any(Number), endTimeStamp: expect.any(Number) },
  ]);
});

test('a tip finished while its viewing is under way reaches the server finished, as one record', async () => {
  const { store, server } = await startSignedInApp();
  store.dispatch(startTips(tipId));
  const sending = send(store);
  store.dispatch(finishTips(tipId));
  await sending;
  await send(store);

  const onServer = [...tipViewings(server.db).values()].filter(
    ({ _userId, _tipsId }) => _userId === DEMO_USER_ID && _tipsId === tipId,
  );
  expect(onServer).toMatchObject([{ completion: 100 }]);
  expect(getTipsActiveToUpdate(store.getState())).toEqual({});
});

test('opening a tip again queues the viewing that the server has', async () => {
  const { store } = await startSignedInApp();
  const { body } = await lastValueFrom(store.dispatch(fetchActiveTips()));
  store.dispatch(startTips(tipIdOf('voicemail')));
  expect(Object.values(getTipsActiveToUpdate(store.getState()))).toEqual(body);
});
