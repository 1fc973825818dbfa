import type { TextKey } from '#/i18n/translate';

const TITLES = {
  stats: ['global-user:userProfile.stats.ownTitle', 'global-user:userProfile.stats.title'],
  badges: ['global-user:progress.badgesSectionsTitle', 'global-user:menu-bar.badge.wonBadgeTitle'],
  certificates: ['global-user:progress.badgesCertifSectionsTitle', 'global-user:menu-bar.badge.wonCertificatesTitle'],
  categories: ['global-user:progress.myProgressionSectionTitle', 'global-user:categoryProgression.title'],
  lessons: ['global-user:lesson.ownCreatedLessons', 'global-user:lesson.createdLessons'],
  tips: ['global-user:tips.ownCreatedTips', 'global-user:tips.createdTips'],
} as const satisfies Record<string, readonly [own: TextKey, other: TextKey]>;

export type SectionName = keyof typeof TITLES;

/** A section has the same title in its tab and on its own page. On the learner's page it speaks in the first person. */
export const sectionTitleKey = (section: SectionName, isOwn: boolean) => TITLES[section][isOwn ? 0 : 1];
