import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import { getIntegrationType } from '#/models/launch/selectors';
import { isUserLogged } from '#/models/user/selectors';
import { navigationRef } from '#/navigation/navigationService';
import { useAppSelector, useAppStore } from '#/store/hooks';
import { handleWebNavigationChange } from './webAddress';

/** Looks after the page's address. The result is the organisation that it names, which outlasts a logout. */
export function useWebAddress() {
  const store = useAppStore();
  const storedOwnerId = useAppSelector(getCurrentOwnerMemberId);
  const [ownerId, setOwnerId] = useState(storedOwnerId ?? '');
  if (storedOwnerId && storedOwnerId !== ownerId) setOwnerId(storedOwnerId);

  const update = useEffectEvent((owner = ownerId) => {
    const state = store.getState();
    const visit = { ownerId: owner, isLogged: isUserLogged(state), integrationType: getIntegrationType(state) };
    store.dispatch(handleWebNavigationChange(visit));
  });

  // Before the navigation replaces a signed-in page's address by that of the login: an expired session goes on there,
  // and a launch whatever has ended it.
  const isInterrupted = useAppSelector(
    (state) =>
      !isUserLogged(state) && (getIntegrationType(state) ? state.session.isInterrupted : state.session.hasExpired),
  );
  useLayoutEffect(() => update(ownerId), [ownerId, isInterrupted]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // The navigation writes the new address a moment after it has announced the new state.
    const updateSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(update);
    };
    const removers = [navigationRef.addListener('ready', updateSoon), navigationRef.addListener('state', updateSoon)];
    return () => {
      clearTimeout(timer);
      for (const remove of removers) remove();
    };
  }, []);

  return ownerId;
}
