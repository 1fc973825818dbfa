import { toListMemo } from '#/models/helpers/collections';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';

export const getBadgeRules = (state: RootState) => state.badgeRules.badgeRules;

export const getBadgeRulesFromId = (state: RootState, id: Id | undefined) =>
  id ? getBadgeRules(state)[id] : undefined;

export const getBadgesToMarksAsRead = (state: RootState) => state.badgeRules.badgesToMarkAsRead;

/** The ids of the won badges that the user has seen, and the server has yet to hear of. */
export const badgesToMarkAsRead = (state: RootState) => toListMemo(getBadgesToMarksAsRead(state));
