import { clearSharedPayloads, getSharedPayloads } from 'expo-sharing';
import { AppState, Linking } from 'react-native';
import type { ShareMenuService } from './shareMenu';

export const shareMenu = {
  onShare(listener) {
    const take = () => {
      const payloads = getSharedPayloads();
      // A browser on ios shares a page's title beside its address, and calls the address "text/html".
      const payload = payloads.find(({ shareType }) => shareType === 'url') ?? payloads[0];
      if (!payload) return;
      clearSharedPayloads();
      listener({ data: payload.value, mimeType: payload.shareType === 'url' ? 'text/plain' : payload.mimeType });
    };

    take();
    // The library has no event of its own: a share opens the app by a link, and as a rule brings it to the front.
    const subscriptions = [
      Linking.addEventListener('url', take),
      AppState.addEventListener('change', (state) => state === 'active' && take()),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
} satisfies ShareMenuService;
