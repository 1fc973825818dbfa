import { useEffect } from 'react';
import { Platform } from 'react-native';
import { isPreviewEnvironment } from '#/models/launch/selectors';
import { getLinkKind } from '#/models/links/getLinkKind';
import { linkUnPressed } from '#/services/app-context/actions';
import { openUrl } from '#/services/links/openUrl';
import { useAppStore } from '#/store/hooks';
import { LinkViewer } from '#/views/content/web/LinkViewer';

/** Shows a pressed link inside the app. A browser opens it in a tab instead, unless this is a preview. */
export function FollowLinkModal({ followLink }: { followLink: string }) {
  const store = useAppStore();
  const isInApp = Platform.OS !== 'web' && getLinkKind(followLink) === 'web';

  useEffect(() => {
    if (isInApp) return;
    if (!isPreviewEnvironment(store.getState())) openUrl(followLink);
    store.dispatch(linkUnPressed());
  }, [store, followLink, isInApp]);

  return isInApp && <LinkViewer link={followLink} closeLink={() => store.dispatch(linkUnPressed())} />;
}
