import { Linking } from 'react-native';
import { defaultErrorToast } from '#/services/toasts/toast';

/** Hands an address to the system, and says so when that fails. */
export async function openUrl(url: string | undefined, errorText?: string) {
  try {
    if (!url) throw new Error('There is no address to open');
    await Linking.openURL(url);
  } catch {
    defaultErrorToast(errorText ? { text: errorText } : undefined);
  }
}
