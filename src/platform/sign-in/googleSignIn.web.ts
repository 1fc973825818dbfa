import type { GoogleSignIn } from './googleSignIn';

export const googleSignIn: GoogleSignIn | undefined = undefined;
