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

test('opening a tip again sends nothing that the server has', async () => {
  const { store } = await startSignedInApp();
  await lastValueFrom(store.dispatch(fetchActiveTips()));
  store.dispatch(startTips(tipIdOf('voicemail')));
  expect(getTipsActiveToUpdate(store.getState())).toEqual({});
});

test('a tip that is opened before its viewing has arrived stays seen, and what is done in it joins that viewing', async () => {
  const { store, server } = await startSignedInApp();
  const voicemail = tipIdOf('voicemail');
  store.dispatch(startTips(voicemail));
  store.dispatch(displayTipsQuestion(voicemail, 'question'));
  await lastValueFrom(store.dispatch(fetchActiveTips()));
  await lastValueFrom(store.dispatch(sendCreateOrUpdateActiveTips(getActiveTips(store.getState(), voicemail)!)));

  const own = [...tipViewings(server.db).values()].filter(({ _userId }) => _userId === DEMO_USER_ID);
  expect(own).toMatchObject([{ _tipsId: voicemail, completion: 100, answers: [{ _questionId: 'question' }] }]);
  expect(getTipsActiveToUpdate(store.getState())).toEqual({});
});

test('a viewing that arrives late takes nothing back', async () => {
  const { store, server } = await startSignedInApp();
  store.dispatch(startTips(tipId));
  const outdated = getActiveTips(store.getState(), tipId)!;
  store.dispatch(finishTips(tipId));
  await send(store);
  const { clientId } = outdated;
  tipViewings(server.db).set(clientId, { ...outdated, _userId: DEMO_USER_ID });

  await lastValueFrom(store.dispatch(fetchActiveTips()));
  await send(store);
  expect(tipViewings(server.db).get(clientId)).toMatchObject({ completion: 100 });
});
