import type { GoogleUserData } from '#/services/auth/requests';

/** Opens Google's sign-in. Nothing comes of one that the user has left. */
export type GoogleSignIn = (clients: {
  webClientId?: string;
  iosClientId?: string;
}) => Promise<GoogleUserData | undefined>;

/** Absent in a browser, which opens Google's window only from the press of a button. */
export declare const googleSignIn: GoogleSignIn | undefined;
