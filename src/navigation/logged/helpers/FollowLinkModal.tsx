import { useEffect } from 'react';
import { linkUnPressed } from '#/core/app-context/actions';
import { isPreviewEnvironment } from '#/core/launch/selectors';
import { useAppStore } from '#/core/store/hooks';
import { openUrl } from '#/views/auth/links/openUrl';

/** Opens a pressed link in the browser: there is no viewer inside the app yet. A preview opens nothing. */
export function FollowLinkModal({ followLink }: { followLink: string }) {
  const store = useAppStore();

  useEffect(() => {
    if (!isPreviewEnvironment(store.getState())) openUrl(followLink);
    store.dispatch(linkUnPressed());
  }, [store, followLink]);

  return null;
}
