/*
 * Turns the edition rights into yes-or-no answers on categories, lessons, translations, tips and
 * configuration, each of which needs the family to be enabled. Some rules are exported under
 * several names, so a change to `hasEditDesignRights` also reaches `hasDesignEditionAccess` and
 * `hasUserCreationConfigAccess`.
 */
import { type EditionRights, rulesOf } from './authorisation';

const rule = rulesOf<EditionRights>();

export const hasCategoryCreationAccess = rule(({ categories }) => categories?.create);
export const hasCategoryEditionAccess = rule(({ categories }) => categories?.edit);
export const hasCategoryAccess = rule(({ categories }) => categories?.create || categories?.edit);

export const hasLessonAdminAccess = rule(({ lessons }) => lessons?.all);
export const hasFeaturedDateAccess = rule(({ lessons }) => lessons?.featuredDate);
/**
 * Independent of the `all` flag: a creator with `translation.all` alone gets false here, which is
 * why `hasLessonTranslationRights` asks both rules.
 */
export const hasOwnLessonsTranslationAccess = rule(({ lessons }) => lessons?.translation?.own);
export const hasAllLessonsTranslationAccess = rule(({ lessons }) => lessons?.translation?.all);
export const hasTipsEditionRights = rule(({ tips }) => tips?.all);

export const hasEditDesignRights = rule(({ config }) => config?.design);
export const hasDesignEditionAccess = hasEditDesignRights;
/** The creation of users has no flag of its own. */
export const hasUserCreationConfigAccess = hasEditDesignRights;
export const hasAuthorisationEditionRights = rule(({ config }) => config?.authorisations);
export const hasAuthorisationsEditionAccess = hasAuthorisationEditionRights;
export const hasCreatorGroupsEditionAccess = rule(({ config }) => config?.creatorGroups);
export const hasUserFullDataRights = rule(({ config }) => config?.userFullData);
export const hasITIntegrationEditionRights = rule(({ config }) => config?.ITIntegration);
