/*
 * Plays out a race: the server answers a list, a change is then made and confirmed, and only
 * afterwards does the older list reach the store. Each row of the table pairs a list with a change
 * to one of its records. A change returns a reader, so that the same selection can be taken at the
 * moment of confirmation and again once the late list has arrived.
 */
import { lastValueFrom, type Observable } from 'rxjs';
import { getBattleFromClientId } from '#/models/battles/selectors';
import { selectCommentsFromDiscussion, selectDiscussion } from '#/models/discussions/selectors';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { getTipsUserMetrics } from '#/models/tips/moods/moodSelectors';
import { createNewTip } from '#/models/tips/tipFactories';
import { getActiveTips } from '#/models/tips/viewings/viewingSelectors';
import type { RootState, Thunk } from '#/store/types';
import { seedId } from '#dev-server/kit/ids';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { tipCidOf, tipIdOf } from '#dev-server/seed/tips';
import { DEMO_USER_ID, userIdOf } from '#dev-server/seed/users';
import { startSignedInApp } from '#test/testApp';
import { fetchBattles, startBattle } from '../battles/actions';
import { fetchDiscussionsForLesson } from '../discussions/actions';
import { createComment } from '../discussions/localActions';
import { syncTempData } from '../sync/synchronisation';
import { fetchEditTips } from '../tips/editing/actions';
import { createLocalTip } from '../tips/editing/localActions';
import { addTipsMetricsAction, fetchUserTipsMetrics } from '../tips/moods/actions';
import { answerTipsQuestion, fetchActiveTips } from '../tips/viewings/actions';

/** Changes a record, and gives the way to read it. */
type Change = Thunk<(state: RootState) => unknown>;

/**
 * The viewing and the mood both concern this tip, and their readers look it up by the same id.
 */
const tipsId = tipIdOf('voicemail');

const challenge: Change = (dispatch) => {
  const { clientId } = dispatch(startBattle({ _id: lessonIdOf('welcome') }, { _id: userIdOf('hugo') }));
  return (state) => getBattleFromClientId(state, clientId);
};

const writeTip: Change = (dispatch) => {
  const tip = createNewTip({ tipsType: 'question', notion: { name: 'Why?' } });
  dispatch(createLocalTip({ ...tip, _canBePublished: true }));
  return (state) => getCurrentEditedTip(state, tip.cid);
};

const answerTip: Change = (dispatch) => {
  dispatch(answerTipsQuestion(tipsId, 'question', [{ type: 'choice-ref', value: 1 }]));
  return (state) => getActiveTips(state, tipsId);
};

const giveMood: Change = (dispatch) => {
  dispatch(addTipsMetricsAction({ type: 'ADD_MOOD', moodType: 'usefull', tipsId, tipsCid: tipCidOf('voicemail') }));
  return (state) => getTipsUserMetrics(state, tipsId);
};

/**
 * The discussion has to be in the store already, which the first fetch of the list in the test
 * sees to.
 */
const comment: Change = (dispatch, getState) => {
  const discussionId = seedId('discussion:ines');
  dispatch(createComment(DEMO_USER_ID, selectDiscussion(getState(), discussionId)!, 'Agreed'));
  return (state) => selectCommentsFromDiscussion(state, discussionId);
};

// These thunks do nothing until dispatched, so they can be created before any app exists, and the
// same one serves for both fetches of a row.
it.each<[string, Thunk<Observable<unknown>>, Change]>([
  ['battles', fetchBattles(), challenge],
  ['own tips', fetchEditTips(), writeTip],
  ['viewings', fetchActiveTips(), answerTip],
  ['moods', fetchUserTipsMetrics(), giveMood],
  ['discussions', fetchDiscussionsForLesson(lessonIdOf('welcome')), comment],
])('a slow list of %s does not undo a change that was confirmed meanwhile', async (_name, fetchList, change) => {
  const { store } = await startSignedInApp();
  // The first, undisturbed load gives the changes their records to work on.
  await lastValueFrom(store.dispatch(fetchList));

  let overtaking!: { read: ReturnType<Change>; confirmed: unknown };
  const network = jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    // Restored before anything else, so that the list request below and those of the sync go
    // through the real `fetch`.
    network.mockRestore();
    // The list is answered before the change is made, so its body can't contain it.
    const list = await fetch(...request);
    const read = store.dispatch(change);
    // Awaited while the list is still held back: the store has dealt with the sync before it sees
    // the older answer.
    await lastValueFrom(store.dispatch(syncTempData()));
    overtaking = { read, confirmed: read(store.getState()) };
    return list;
  });
  await lastValueFrom(store.dispatch(fetchList));

  // Without this, a reader that found nothing both times would pass the comparison below.
  expect(overtaking.confirmed).toBeDefined();
  expect(overtaking.read(store.getState())).toEqual(overtaking.confirmed);
});
