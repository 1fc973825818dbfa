import type { RootState } from '#/store/types';

/** The groups that the signed-in user manages, by id. */
export const getManagedGroups = (state: RootState) => state.manager.userGroups;
