/*
 * Starts and stops the work that belongs to a signed-in session: crash report scope, activities,
 * synchronisation, tip uploads, the discussion socket and the loading of data. Most effects last
 * as long as the mount, while the load is repeated for each new owner. Its subscription sits in a
 * ref shared by the effect and retry, so that whichever starts a load can stop the one before.
 * Without an owner, only what the organisation picker needs is loaded.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';
import { BackHandler, Platform } from 'react-native';
import { Subscription } from 'rxjs';
import { preloadTranslationBundles } from '#/i18n/bundles';
import { getCurrentOwnerMemberId, isAppActive, mustPickParentMember } from '#/models/app-context/selectors';
import type { Id } from '#/models/types';
import { goBack } from '#/navigation/navigationService';
import { hostPage } from '#/platform/browser/hostPage';
import { setLoggedScope } from '#/platform/reporting/crashReports';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { startUserActivity, suspendOpenLesson } from '#/services/activities/actions';
import { initUser, setUserOwnerId } from '#/services/analytics/trackers';
import { fetchConfig } from '#/services/config/actions';
import { initDiscussionSocket } from '#/services/discussions/socket';
import { fetchAll } from '#/services/full-load/fetchAll';
import { fireAndForget, ignoreFailure } from '#/services/request/fireAndForget';
import { resetRefreshCacheKeys } from '#/services/request/throttles';
import { fetchNewestCopies } from '#/services/sync/newestCopies';
import { sendAllWithPage } from '#/services/sync/sendAllWithPage';
import { resetSynchronisation, stopSynchronisation } from '#/services/sync/synchronisation';
import { startTipUploadProcess, stopTipUploadProcess } from '#/services/tips/uploads/startTipUploadProcess';
import { PULL_INITIAL_LESSON_FROM_DB } from '#/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { fastUpdatePersitedData, isStateStored } from '#/store/persistence/persistence';
import { onBeforeSessionEnd } from '#/store/session';
import type { Thunk } from '#/store/types';
import { useChaptersForHost } from './useChaptersForHost';

const SYNCHRONISATION_DELAY_MS = 125;

/** The work that runs for as long as a learner is signed in. `retry` repeats the full load. */
export function useLoggedSession() {
  const dispatch = useAppDispatch();
  const ownerId = useAppSelector(getCurrentOwnerMemberId);
  const userId = useAppSelector((state) => state.userProfile._id);
  const previousOwnerId = useRef<Id>(undefined);
  const load = useRef<Subscription>(undefined);

  useChaptersForHost();

  // Layout effects run before the plain ones of the same commit, so the scope is set by the time
  // the work below begins.
  useLayoutEffect(() => setLoggedScope(userId, ownerId), [userId, ownerId]);

  // Before the effects of the screens: their back handlers must be the newer ones, and their activities the later.
  useLayoutEffect(() => {
    dispatch(startUserActivity(null, 'launch'));
    dispatch(suspendOpenLesson());
    dispatch({ type: PULL_INITIAL_LESSON_FROM_DB });
    if (Platform.OS === 'android') return BackHandler.addEventListener('hardwareBackPress', handleBackAndroid).remove;
  }, [dispatch]);

  useEffect(() => onBeforeSessionEnd(() => dispatch(suspendOpenLesson())), [dispatch]);

  useEffect(() => {
    // Whether the state is stored is asked when the page goes, not at the mount. If it is, nothing
    // needs saving and the action is not even created.
    const unlessStored = (act: () => Thunk) => () => void (isStateStored() || dispatch(act()));
    const stopWatchingEnd = hostPage.onEnd(unlessStored(suspendOpenLesson));
    const stopWatchingPage = hostPage.onLeave(unlessStored(sendAllWithPage));
    return () => {
      stopWatchingEnd();
      stopWatchingPage();
    };
  }, [dispatch]);

  useEffect(() => {
    dispatch(initUser());
    // The cleanup below cancels this delayed start before it stops the synchronisation. Otherwise
    // an unmount within the 125 ms would be followed by a restart that nothing stops.
    const cancelRestart = runAfterInteractionsWithDelay(
      () => dispatch(resetSynchronisation()),
      SYNCHRONISATION_DELAY_MS,
    );
    dispatch(startTipUploadProcess());
    dispatch(initDiscussionSocket());
    return () => {
      cancelRestart();
      dispatch(stopSynchronisation());
      dispatch(stopTipUploadProcess());
    };
  }, [dispatch]);

  const isActive = useAppSelector(isAppActive);
  // Starts at the present state, so mounting while active does not count as coming back.
  const wasActive = useRef(isActive);
  useEffect(() => {
    const hasComeBack = isActive && !wasActive.current;
    // Updated on each run, also without an owner. A change of owner runs the effect again too, but
    // then finds active before and after, and fetches nothing.
    wasActive.current = isActive;
    if (hasComeBack && ownerId) fireAndForget(dispatch(fetchNewestCopies()));
  }, [dispatch, isActive, ownerId]);

  useEffect(() => {
    // Read before it is overwritten. Going from owner A to B reports B with A as the old one; on
    // the first run, or after a spell without an owner, the old one is undefined.
    const oldOwnerId = previousOwnerId.current;
    previousOwnerId.current = ownerId ?? undefined;
    if (ownerId) dispatch(setUserOwnerId({ ownerId, oldOwnerId }));
    // Runs without an owner as well, to load the organisations. The cleanup reads the ref only
    // when it runs, so it also stops a load that retry has started since.
    load.current = dispatch(fetchAllUserData());
    // Its answers must not reach the store of the next learner, or of the next organisation.
    return () => load.current?.unsubscribe();
  }, [dispatch, ownerId]);

  return {
    retry: () => {
      // The former load is stopped first, so two never write to the store side by side.
      load.current?.unsubscribe();
      load.current = dispatch(fetchAllUserData());
    },
  };
}

const fetchAllUserData = (): Thunk<Subscription> => (dispatch, getState) => {
  // The owner is read at each call, so a retry made before an organisation is chosen repeats the
  // short load, and one made afterwards the full one.
  if (!getCurrentOwnerMemberId(getState())) return dispatch(fetchOrganisations());
  resetRefreshCacheKeys();
  // Tied to completion: a load that is unsubscribed halfway neither writes the stored data nor
  // preloads translations.
  const finish = () => {
    fastUpdatePersitedData();
    preloadTranslationBundles();
  };
  return dispatch(fetchAll()).pipe(ignoreFailure()).subscribe({ complete: finish });
};

/** For the picker. What else there is to load depends on the choice. */
const fetchOrganisations = (): Thunk<Subscription> => (dispatch, getState) =>
  mustPickParentMember(getState()) ? Subscription.EMPTY : fireAndForget(dispatch(fetchConfig()));

/** The back button never closes the app: on a first page it does nothing. */
function handleBackAndroid() {
  // The true below tells React Native that the press is handled, so neither its default nor a
  // handler registered earlier gets a turn.
  goBack();
  return true;
}
