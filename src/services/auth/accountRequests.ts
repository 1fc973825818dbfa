import type { LoginAnswer } from '#/models/auth/loginAnswer';
import type { Author } from '#/models/authors/author';
import type { UserProfile } from '#/models/user/userProfile';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';
import { OPENS_SESSION } from './requests';

/** Both are null for an anonymous account. */
export const createUserUrl = (login: string | null, password: string | null) =>
  apiRequest<LoginAnswer | undefined>({ ...OPENS_SESSION, path: path`/public/users/`, body: { login, password } });

/** The new password counts once the link of the mail has been opened. */
export const sendPasswordUrl = (email: string, password: string) =>
  apiRequest({
    method: 'POST',
    isPublic: true,
    path: path`/public/mobile/change-password`,
    query: { email },
    form: { password },
  });

export const changeExtDataPasswordUrl = ({ identifier, password }: { identifier: string; password: string }) =>
  apiRequest({
    method: 'POST',
    isPublic: true,
    path: path`/public/users/change-password-extdata`,
    body: { password, identifier },
  });

export const fetchHiddenEmailForLmsLearnerIdUrl = (identifier: string) =>
  apiRequest({ isPublic: true, path: path`/public/users/infos/${identifier}/email` });

export const acceptTosVersionUrl = (tosVersion: number) =>
  apiRequest({ method: 'PUT', path: path`/member/users/tos/accept`, body: { tosVersion } });

export const mergeUserUrl = (login: string, password: string) =>
  apiRequest<LoginAnswer | undefined>({
    method: 'POST',
    path: path`/member/mobile/me/merge`,
    body: { login, password },
  });

export const mergeLmsUserUrl = (login: string, password: string) =>
  apiRequest({ method: 'POST', path: path`/member/users/me/lms/merge`, body: { login, password } });

export const fetchUserUrl = () => apiRequest<UserProfile>({ path: path`/member/users/me` });

export const fetchAuthorUrl = () => apiRequest<Author>({ path: path`/member/authors/byuser/me` });

export const updateMemberProfileUrl = (profile: Partial<UserProfile>) =>
  apiRequest<UserProfile>({ method: 'PUT', path: path`/member/users/me`, body: profile });

export const updateAuthorProfileUrl = (profile: Partial<Author>) =>
  apiRequest<Author>({ method: 'PUT', path: path`/member/authors/byuser/me`, body: profile });
