/*
 * Builds the requests that read, grant, re-invite and withdraw the authorisations of members.
 * Granting and updating post to the same path, and both take their values as a positional list
 * that `toBody` turns into named fields. Callers therefore depend on the order set by `Grant` and
 * `FourRights`.
 */
import type { CreatorGroupNode } from '#/models/creator/creatorGroupTree';
import type { Rights } from '#/models/creator/rights/authorisation';
import type { Id, Maybe } from '#/models/types';
import { path } from '#/services/request/path';
import { del, get, post } from '../memberRequests';

export const fetchAuthorisations = () => get(path`/member/authorisations`);
export const fetchAuthorisationsForGroup = ({ _id }: CreatorGroupNode) =>
  get(path`/member/creator-groups/${_id}/authorisations`);
export const fetchAuthorisationsForGroupAndChildren = () => get(path`/member/creator-groups/authorisations`);
export const fetchGivenAuthorisations = () => get(path`/member/me/authorisations`);
export const fetchMembersWithCapsuleEditionOrTranslationRights = () => get(path`/member/authorisations/editor`);
export const fetchMembersWithCapsuleEditionOrTranslationRightsForGroup = (groupId: Id) =>
  get(path`/member/creator-groups/${groupId}/authorisations/editor`);

export type FourRights = [
  diffusionRights: Rights['diffusionRights'],
  editionRights: Rights['editionRights'],
  animationRights: Rights['animationRights'],
  statisticsRights: Rights['statisticsRights'],
];

/** `parentGroup` is the id of a department. */
type Grant = [type: string | undefined, parentGroup: Maybe<Id>, ...FourRights, authId: Maybe<Id>];

/**
 * `Grant` fills positions 0 to 6 of the rest arguments, which puts `sendEmail` at `grant[7]`. An
 * entry added to `Grant` or `FourRights` shifts that index. A `false` is turned into `undefined`,
 * the same as leaving the argument out.
 */
export const addDeputyAutorisation = (
  email: string,
  connectionMode: string | undefined,
  ...grant: [...Grant, sendEmail?: boolean]
) =>
  post(path`/member/authorisations`, { email, connectionMode, ...toBody(grant) }, { sendEmail: grant[7] || undefined });

export const updateDeputyAutorisation = (email: string, ...grant: Grant) =>
  post(path`/member/authorisations`, { email, ...toBody(grant) });

export const resendAuthorisationInvite = ({
  authId,
  email,
  creatorGroupId,
}: {
  authId?: Id;
  email: string;
  creatorGroupId?: Id;
}) => post(path`/member/authorisations/resend-invite`, { authId, email, creatorGroupId });

/**
 * An empty or null `parentGroupId` is passed on as `undefined`, just like one that was left out.
 */
export const removeAuthorisation = (authId: Id, parentGroupId?: Maybe<Id>) =>
  del(path`/member/authorisations/${authId}`, undefined, { parentGroupId: parentGroupId || undefined });

/**
 * The names must follow `Grant` position by position, since nothing else ties a value to its
 * field. Entries after the seventh, such as `sendEmail`, stay out of the body.
 */
function toBody(grant: [...Grant, ...unknown[]]) {
  const [type, parentGroup, diffusionRights, editionRights, animationRights, statisticsRights, authId] = grant;
  return { type, parentGroup, diffusionRights, editionRights, animationRights, statisticsRights, authId };
}
