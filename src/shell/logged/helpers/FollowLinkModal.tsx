import { useEffect } from 'react';
import { isPreviewEnvironment } from '#/models/launch/selectors';
import { linkUnPressed } from '#/services/app-context/actions';
import { openUrl } from '#/services/links/openUrl';
import { useAppStore } from '#/store/hooks';

/** Opens a pressed link in the browser: there is no viewer inside the app yet. A preview opens nothing. */
export function FollowLinkModal({ followLink }: { followLink: string }) {
  const store = useAppStore();

  useEffect(() => {
    if (!isPreviewEnvironment(store.getState())) openUrl(followLink);
    store.dispatch(linkUnPressed());
  }, [store, followLink]);

  return null;
}
