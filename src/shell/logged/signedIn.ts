// The entry of the code that is downloaded for the sign-in: see `root/signedInBundle.ts`.
export { ExternalLoginForm, Login, RecoverIdentifierPage } from '#/views/auth/otherLogins';
export { SignedInOverlay } from '../overlays/SignedInOverlay';
export { DrawerLoggedNavigator } from './DrawerLoggedNavigator';
