/*
 * Decides whether a creator may create, edit or translate a lesson. A claim gathers the lesson,
 * the member, their edition rights and the account they act through; the wider right is tried
 * first, and `isOwnLesson` settles the narrower one. Two further functions start from the state
 * instead and look up the authorisations there.
 */
import { toList } from '#/models/helpers/collections';
import type { Id, Maybe } from '#/models/types';
import type { AccessingAccount } from '../account/memberProfile';
import { currentAuthorisation, isEnterprise } from '../account/memberSelectors';
import { type CreatorLesson, isMemberInCreators } from '../creatorLesson';
import type { CreatorState } from '../creatorState';
import type { EditionRights } from './authorisation';
import { hasAllLessonsTranslationAccess, hasOwnLessonsTranslationAccess } from './editionRights';

/** Who wants to change which lesson, and by what right. */
export type LessonClaim = {
  readonly lesson?: Maybe<CreatorLesson>;
  readonly memberId?: Id;
  readonly editionRights?: Maybe<EditionRights>;
  readonly accessingAccount?: AccessingAccount;
};

export const hasLessonCreationRights = ({ editionRights }: Pick<LessonClaim, 'editionRights'>) =>
  Boolean(editionRights?.enabled && (editionRights.lessons?.all || editionRights.lessons?.own));

export function hasLessonEditionRights(claim: LessonClaim): boolean {
  const { editionRights, lesson, memberId } = claim;
  if (!editionRights?.enabled || !editionRights.lessons) return false;
  if (editionRights.lessons.all) return true;
  // Returns at once, so a creator with `own` is not judged by the bare owner test below.
  if (editionRights.lessons.own) return isOwnLesson(claim);
  // With neither right, a member may still edit a lesson whose `_ownerId` is their own id; without
  // a `memberId` the answer is no.
  return Boolean(memberId && memberId === lesson?._ownerId);
}

export const hasLessonTranslationRights = (claim: LessonClaim) =>
  hasAllLessonsTranslationAccess(claim.editionRights) ||
  (hasOwnLessonsTranslationAccess(claim.editionRights) && isOwnLesson(claim));

/** Whether the lessons of the creator with this address need approval. */
export const lessonRequireValidation = (state: CreatorState, email: string) =>
  toList(state.memberAuthorisations?.authorisations).some(
    ({ user, auth }) => user?.email === email && String(auth?.editionRights?.lessons?.own?.validation) === 'true',
  );

/** Allows whatever is not forbidden. Its namesake in `rightsSelectors` wants the right to be given. */
export function canCreateLesson(state: CreatorState): boolean {
  const authorisation = currentAuthorisation(state);
  if (!authorisation) return isEnterprise(state.memberUserProfile);
  // Missing `lessons` rights count as allowed; only an explicit `none` refuses, provided the
  // family is enabled.
  return Boolean(authorisation.editionRights?.enabled && !authorisation.editionRights.lessons?.none);
}

/** The member wrote it, and for the account that they act through. */
function isOwnLesson({ lesson, memberId, accessingAccount }: LessonClaim) {
  if (!lesson || !isMemberInCreators(lesson, memberId)) return false;
  // Without an account, being among the creators is enough.
  if (!accessingAccount) return true;
  const { _id, creatorGroup } = accessingAccount;
  // When acting for an account, the lesson must also belong to that account or to its creator
  // group.
  return lesson._ownerId === _id || Boolean(creatorGroup && lesson._creatorGroupId === creatorGroup._id);
}
