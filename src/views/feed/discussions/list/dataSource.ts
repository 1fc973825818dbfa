import { createContext, use } from 'react';
import { areProfilePagesEnabled } from '#/models/design/selectors';
import type { Post, PublicUser } from '#/models/discussions/discussion';
import {
  getTranslatedValue,
  isMyComment,
  isTranslateEnabled,
  isTranslationInprogress,
} from '#/models/discussions/selectors';
import { getOwnProfileData } from '#/models/profile/selectors';
import { useAppSelector } from '#/store/hooks';

export const DEFAULT_DATA_SOURCE = { isTranslateEnabled, isTranslationInprogress, getTranslatedValue, isMyComment };

/** What a list's rows ask the store about a post. */
export type DataSourceSelectors = typeof DEFAULT_DATA_SOURCE;

export const DataSourceContext = createContext(DEFAULT_DATA_SOURCE);

/** A post that waits to be sent has no `user` yet, and the learner's own profile is newer than the server's copy. */
export function usePostAuthor(post: Post): { author: Partial<PublicUser> | undefined; canOpenProfile: boolean } {
  const source = use(DataSourceContext);
  const author = useAppSelector((state) =>
    post.toCreate || source.isMyComment(state, post) ? getOwnProfileData(state) : post.user,
  );
  return { author, canOpenProfile: useAppSelector(areProfilePagesEnabled) };
}
