import type { UserProfile } from '#/models/user/userProfile';

/** What opens a session: the user's record, with the token of all later requests. */
export type LoginAnswer = UserProfile & { readonly token: string };
