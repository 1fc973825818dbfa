/*
 * Reads the authors slice as it stands, deriving nothing from it.
 */
import type { RootState } from '#/store/types';

/** By id. */
export const getAuthors = (state: RootState) => state.authors.authors;

export const getAuthorsStatus = (state: RootState) => state.authors.status;
