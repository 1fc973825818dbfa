import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { Platform } from 'react-native';
import type { GoogleSignIn } from './googleSignIn';

export const googleSignIn = (async ({ webClientId, iosClientId }) => {
  GoogleSignin.configure(
    Platform.OS === 'android'
      ? { webClientId, offlineAccess: false }
      : { scopes: ['email', 'profile'], iosClientId, webClientId, offlineAccess: true },
  );
  await GoogleSignin.hasPlayServices();
  // Else the one who signed in last is signed in again, unasked.
  await GoogleSignin.signOut();
  const { data } = await GoogleSignin.signIn();
  if (!data) return undefined;
  const { accessToken } = await GoogleSignin.getTokens();
  return { ...data, id: data.user.id, accessToken };
}) satisfies GoogleSignIn;
