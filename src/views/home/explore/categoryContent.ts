import { useState } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import type { Category } from '#/models/categories/category';
import type { Design } from '#/models/design/design';
import type { Lessons } from '#/models/lessons/lesson';
import { getLessonsFromCategory } from '#/models/lessons/lists/filters';
import { getTipsFromCategory } from '#/models/tips/lists/tipFilters';
import type { Tip } from '#/models/tips/tip';
import type { Tracks } from '#/models/tracks/track';
import { getTracksFromCategory } from '#/models/tracks/trackLists';

export type Content = { readonly lessons: Lessons; readonly tracks: Tracks; readonly tips: readonly Tip[] };

export type CategoryCardProps = Content & {
  category: Category;
  design: Design;
  /** The learner wants the whole category. */
  onPress: (category: Category) => void;
};

const TAB_NAMES = {
  lessons: 'global-user:lessons_plural',
  tracks: 'global-user:tracks_plural',
  tips: 'global-user:tips.title',
} as const;

type Tab = keyof typeof TAB_NAMES;

const TABS: readonly Tab[] = ['lessons', 'tracks', 'tips'];

/** What is filed under a category or one of its children. */
export const getCategoryContent = ({ lessons, tracks, tips }: Content, category: Category): Content => ({
  lessons: getLessonsFromCategory(lessons, category, true),
  tracks: getTracksFromCategory(tracks, category, true),
  tips: getTipsFromCategory(tips, category, true),
});

export const hasContent = (content: Content) => TABS.some((tab) => content[tab].length > 0);

/** A tab for each kind that has content. When a filter empties the chosen one, the first takes its place. */
export function useContentTabs(content: Content) {
  const t = useTranslation();
  const [chosen, choose] = useState<string>();
  const filled = TABS.filter((tab) => content[tab].length > 0);
  return {
    tabs: filled.map((value) => ({ value, label: `${t(TAB_NAMES[value])} (${content[value].length})` })),
    activeTab: filled.find((tab) => tab === chosen) ?? filled[0],
    choose,
  };
}
