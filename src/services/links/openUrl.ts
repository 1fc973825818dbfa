import { Linking } from 'react-native';
import { getLinkKind } from '#/models/links/getLinkKind';
import { defaultErrorToast } from '#/services/toasts/toast';

/**
 * The only way out of the app: hands an address to the system, and says so when it is refused or that fails. A browser
 * opens it with `noopener`, so the page gets no hold on ours.
 */
export async function openUrl(url: string | undefined, errorText?: string) {
  try {
    const address = url?.trim();
    if (!address || !getLinkKind(address)) throw new Error('This is no address to open');
    await Linking.openURL(address);
  } catch {
    defaultErrorToast(errorText ? { text: errorText } : undefined);
  }
}
