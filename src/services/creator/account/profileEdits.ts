/*
 * Edits the member's two profiles in the store, field by field. The setters are made by
 * `profileField` and `authorField`, which put the new value into a copy of the stored profile and
 * dispatch that copy whole.
 */
import type { AuthorProfile, MemberProfile } from '#/models/creator/account/memberProfile';
import { getAuthorProfile, getCurrentMemberUserProfile } from '#/models/creator/account/memberSelectors';
import { upsert } from '#/models/helpers/collections';
import { UPDATE_AUTHOR_PROFILE, UPDATE_EMAIL, UPDATE_USER_PROFILE } from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';

// These change the store alone: `sendUpdateGlobalProfile` saves them.

export const updateEmail = (email: string) => ({ type: UPDATE_EMAIL, email }) as const;
export const updateProfile = (user: MemberProfile) => ({ type: UPDATE_USER_PROFILE, user }) as const;
/**
 * Replaces the whole author profile, so pass a complete one. `authorField` is the way to change a
 * single field.
 */
export const updateAuthorProfileLocal = (author: AuthorProfile) => ({ type: UPDATE_AUTHOR_PROFILE, author }) as const;

/**
 * These calls run while the module loads. They work above the definition because function
 * declarations are hoisted; a `const` arrow function in its place would throw here.
 */
export const updateFirstName = profileField('firstname');
export const updateLastName = profileField('lastname');
export const updateLocale = profileField('locale');
export const updateImage = profileField('img');

export const updateBio = authorField('bio');
export const updateAlias = authorField('alias');
export const updateSkills = authorField('expertise');
export const updateIcons = authorField('icons');

export const updateWebsite =
  (url: string): Thunk =>
  (dispatch, getState) => {
    const links = getAuthorProfile(getState())?.links;
    const isWebsite = ({ type }: { type: string }) => type === 'website';
    // The order of the spread matters: the type is a default for a first website, the stored link
    // keeps its other fields, and `url` comes last so that it wins. With `{ type: 'website', url:
    // 'a' }` stored, setting `b` yields `{ type: 'website', url: 'b' }`.
    dispatch(authorField('links')(upsert(links, { type: 'website', ...links?.find(isWebsite), url }, isWebsite)));
  };

/**
 * The profile is read at dispatch, not when the setter is called, so two edits in a row keep each
 * other's changes. With no stored profile, the result holds this one field.
 */
function profileField<Field extends keyof MemberProfile>(field: Field) {
  return (value: MemberProfile[Field]): Thunk =>
    (dispatch, getState) =>
      dispatch(updateProfile({ ...getCurrentMemberUserProfile(getState()), [field]: value }));
}

function authorField<Field extends keyof AuthorProfile>(field: Field) {
  return (value: AuthorProfile[Field]): Thunk =>
    (dispatch, getState) =>
      dispatch(updateAuthorProfileLocal({ ...getAuthorProfile(getState()), [field]: value }));
}
