import { lastValueFrom, merge, type Observable, repeat, retry, Subscription } from 'rxjs';
import { changeParentMember } from '#/services/app-context/organisation';
import { clearSelectedParentConfig } from '#/services/auth/sessionActions';
import { fetchDiscussionsForLesson } from '#/services/discussions/actions';
import { fetchAll } from '#/services/full-load/fetchAll';
import { fireAndForget, ignoreFailure } from '#/services/request/fireAndForget';
import { syncTempData } from '#/services/sync/synchronisation';
import { uploadWaitingFiles } from '#/services/tips/uploads/startTipUploadProcess';
import type { AppStore, Thunk } from '#/store/types';
import { OWNER_MEMBER_ID } from '#dev-server/seed/organisation';
import type { DevServer } from '#dev-server/startDevServer';
import { launch } from '#test/launch';
import { signIn } from '#test/testApp';
import { editionConfig } from '../../app/editionConfig';
import { FORUM } from './world';

const PAUSE_BETWEEN_PASSES_MS = 15;

export type Device = Awaited<ReturnType<typeof startDevice>>;

/** The app without its screens: what runs while a learner is signed in, and what ends it. */
export async function startDevice(server: DevServer) {
  const network = jest.spyOn(globalThis, 'fetch');
  let store: AppStore;
  let session = new Subscription();

  const isSignedIn = () => Boolean(store.getState().userProfile.token);
  const run = (request: Thunk<Observable<unknown>>) => session.add(fireAndForget(store.dispatch(request)));
  const finish = (request: Thunk<Observable<unknown>>) =>
    lastValueFrom(store.dispatch(request), { defaultValue: undefined });

  function startSession() {
    if (!isSignedIn()) signIn(store, server);
    session = new Subscription(store.subscribe(() => isSignedIn() || session.unsubscribe()));
    run((dispatch) => dispatch(syncTempData()).pipe(repeat({ delay: PAUSE_BETWEEN_PASSES_MS })));
    run((dispatch) =>
      dispatch(uploadWaitingFiles()).pipe(
        repeat({ delay: PAUSE_BETWEEN_PASSES_MS }),
        retry({ delay: PAUSE_BETWEEN_PASSES_MS }),
      ),
    );
    run(loadEverything);
  }

  /** Nobody hears the answers that are under way. Their requests do arrive before a learner can be back. */
  async function stopSession() {
    session.unsubscribe();
    const answers = network.mock.results.map(async ({ value }) => (await value).clone().arrayBuffer());
    network.mockClear();
    await Promise.allSettled(answers);
    await new Promise(requestAnimationFrame);
  }

  async function relaunch() {
    await stopSession();
    store = await launch(server);
  }

  /** Asks for the choice between organisations, which holds everything else back, and picks the same one again. */
  async function chooseOrganisationAgain() {
    await stopSession();
    store.dispatch(clearSelectedParentConfig());
    store.dispatch(changeParentMember({ ...editionConfig.memberConfig, _memberId: OWNER_MEMBER_ID }));
  }

  await relaunch();
  signIn(store!, server);
  await finish(loadEverything);

  return {
    getStore: () => store,
    isSignedIn,
    run,
    finish,
    startSession,
    stopSession,
    relaunch,
    chooseOrganisationAgain,
    refresh: () => run(loadEverything),
  };
}

const loadEverything: Thunk<Observable<unknown>> = (dispatch) =>
  merge(dispatch(fetchAll()), dispatch(fetchDiscussionsForLesson(FORUM._id)).pipe(ignoreFailure()));
