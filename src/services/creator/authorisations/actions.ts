/*
 * Lists, creates, changes and removes the rights that members hand to each other, and resends
 * invitations. Operations made with `operation` are tied to an action type; those made with
 * `rawOperation` are given none. Creating and updating both flatten a member's rights through
 * `rightsOf`, since the request functions take them as separate arguments.
 */
import type { CreatorGroupNode } from '#/models/creator/creatorGroupTree';
import type { Member } from '#/models/creator/rights/authorisation';
import type { Id, Maybe } from '#/models/types';
import * as Types from '#/store/ActionTypes';
import { operation, rawOperation, throttled } from '../operations';
import * as requests from './requests';

const fetchAll = operation(Types.FETCH_MEMBER_AUTHORISATIONS, requests.fetchAuthorisations);
/**
 * The last function passes on the whole group, whereas creating and updating pass an object with
 * `parentGroup`.
 */
const fetchOfGroup = operation(
  Types.FETCH_MEMBER_AUTHORISATIONS_FOR_GROUP,
  requests.fetchAuthorisationsForGroup,
  (group) => group,
);

/** Those that the member has handed out: within one group, or all of them. */
export const fetchMemberOwnedAuthorisations = (group?: Maybe<CreatorGroupNode>) =>
  group ? fetchOfGroup(group) : fetchAll();

/** Those that the member has received. */
export const fetchMemberGivenAuthorisations = operation(
  Types.FETCH_MEMBER_GIVEN_AUTHORISATIONS,
  requests.fetchGivenAuthorisations,
);

export const fetchAuthorisationsForGroupAndChildren = operation(
  Types.FETCH_ALL_CHILDREN_AUTHORISATIONS,
  requests.fetchAuthorisationsForGroupAndChildren,
);
/**
 * Goes through a throttle, so use the plain fetch above when the list must be read anew, such as
 * after a change.
 */
export const refreshAuthorisationsForGroupAndChildren = throttled(180, fetchAuthorisationsForGroupAndChildren);

/**
 * Without a group id, the request that is not bound to a group is made.
 */
export const fetchMembersWithCapsuleEditionOrTranslationRights = rawOperation((groupId?: Id) =>
  groupId
    ? requests.fetchMembersWithCapsuleEditionOrTranslationRightsForGroup(groupId)
    : requests.fetchMembersWithCapsuleEditionOrTranslationRights(),
);

type Form = { email: string; type?: string; parentGroup?: Maybe<Id>; authorisation: Member };

/**
 * The arguments are matched by position. The `null` fills the place between the four rights and
 * `sendEmail`; without it, `sendEmail` would slip into that place.
 */
export const createAuthorisation = operation(
  Types.ADD_MEMBER_DEPUTY_AUTHORISATION,
  ({
    email,
    connectionMode,
    type,
    parentGroup,
    authorisation,
    sendEmail,
  }: Form & { connectionMode?: string; sendEmail?: boolean }) =>
    requests.addDeputyAutorisation(
      email,
      connectionMode,
      type,
      parentGroup,
      ...rightsOf(authorisation),
      null,
      sendEmail,
    ),
  ({ parentGroup }) => ({ parentGroup }),
);

/**
 * Here the id of the existing authorisation follows the four rights. It is undefined when the
 * member has no `auth`.
 */
export const updateAuthorisation = operation(
  Types.UPDATE_MEMBER_DEPUTY_AUTHORISATION,
  ({ email, type, parentGroup, authorisation }: Form) =>
    requests.updateDeputyAutorisation(email, type, parentGroup, ...rightsOf(authorisation), authorisation.auth?._id),
  ({ parentGroup }) => ({ parentGroup }),
);

/**
 * The authorisation comes first and the group second; the function below names them, so a swap
 * would mislabel both.
 */
export const removeAuthorisation = operation(
  Types.REMOVE_MEMBER_DEPUTY_AUTHORISATION,
  requests.removeAuthorisation,
  (authId, parentGroup) => ({ parentGroup, authId }),
);

/**
 * Only the id of the authorisation is sent, as `authId`, next to the email and the optional group.
 */
export const resendAuthorisationInvite = rawOperation(
  ({ authorisation, ...invitee }: { email: string; authorisation?: { readonly _id: Id }; creatorGroupId?: Id }) =>
    requests.resendAuthorisationInvite({ ...invitee, authId: authorisation?._id }),
);

/**
 * The order must match that of `FourRights`, as the tuple is spread into positional arguments:
 * diffusion, edition, animation, statistics. A member without `auth` gives four undefined values,
 * which still keep the later arguments in place.
 */
const rightsOf = ({ auth }: Member): requests.FourRights => [
  auth?.diffusionRights,
  auth?.editionRights,
  auth?.animationRights,
  auth?.statisticsRights,
];
