import type { Id } from '#/models/types';

let originalOwnerMemberId: Id | undefined;

/** The organisation that the edition's settings name. It is known before the store exists, and never changes. */
export const getOriginalOwnerMemberId = () => originalOwnerMemberId;

export function setOriginalOwnerMemberId(id: Id | undefined) {
  originalOwnerMemberId = id;
}
