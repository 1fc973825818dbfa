/*
 * Tells which widgets the home page shows. Some functions are selectors that read the home
 * settings from the state through fromDesign, while those built by isActive, and the last two,
 * take the home settings themselves. The two kinds are not interchangeable, even where they read
 * the same widget.
 */
import type { HomeConfig } from '#/models/design/design';
import { EMPTY_MAP } from '#/models/helpers/collections';
import type { Maybe } from '#/models/types';
import { ifAbsent } from '../ifAbsent';
import { readerOf } from './configSelectors';
import { fromDesign } from './designSelectors';

export const getWidgetHomeConfig = fromDesign(({ homeConfig }): HomeConfig => homeConfig || EMPTY_MAP);

const fromHome = readerOf(getWidgetHomeConfig);

export const isDisplayAuthorSmallEnabled = fromHome((home) => ifAbsent(home.authorSmall?.active, false));
export const isDisplayRankingSmallEnabled = fromHome((home) => ifAbsent(home.rankingSmall?.active, false));
export const isDisplayGlobalStatsSmallEnabled = fromHome((home) => ifAbsent(home.globalStatsSmall?.active, false));

/**
 * A missing home, a missing widget and an unset flag all give false.
 */
const isActive = (widget: string) => (home: Maybe<HomeConfig>) => Boolean(home?.[widget]?.active);

export const getAuthorBlocDisplayMode = isActive('authors');
export const getCatalogDisplayMode = isActive('catalog');
export const getTipDisplayMode = isActive('tips');
export const getLiveWidgetDisplayMode = isActive('currentLiveSessions');
export const getAuthorsSmallDisplayMode = isActive('authorSmall');
export const isRecommendedTracksActive = isActive('recommendedTracks');

/** A home that says nothing of tracks shows them. */
export const getTrackListDisplayMode = (home: Maybe<HomeConfig>) =>
  Boolean(home && (!home.tracks || home.tracks.active));

/**
 * The carousel wins when both widgets are active: the result is then 'extended', and 'condensed'
 * needs the carousel to be off.
 */
export function getLessonBlocDisplayMode(home: Maybe<HomeConfig>) {
  if (home?.lessonCarousel?.active) return 'extended';
  return home?.lessonFeatured?.active ? 'condensed' : 'none';
}
