/*
 * Derives from an organisation's design which widgets the home page shows, and the settings of its
 * carousel, catalogue and banner. The on-off selectors come out of `widgetSwitch`, which looks up
 * one key of the `homeConfig` that `getHomeConfig` takes from the store. The catalogue and banner
 * readers take a `Design` instead of the state, and accept undefined, so the caller has to bring
 * the design along.
 */
import type { Design, HomeConfig } from '#/models/design/design';
import { findImageByType } from '#/models/design/images';
import { getDesign } from '#/models/design/selectors';
import { EMPTY_LIST, EMPTY_MAP } from '#/models/helpers/collections';
import type { RootState } from '#/store/types';

export const WIDGETS = {
  CATALOG_CATEGORIES: 'catalogCategories',
  LIVE_SESSIONS: 'liveSessions',
  LESSON_FEATURED: 'lessonFeatured',
  LESSON_TABS_VIEWER: 'lessonTabsViewer',
  TIPS_HORIZONTAL_SCROLL: 'tipsHorizontalScroll',
  TRACK_LARGE_LIST: 'trackLargeList',
  AUTHOR_SMALL: 'authorSmall',
  GLOBAL_STATS_SMALL: 'globalStatsSmall',
  RANKING_SMALL: 'rankingSmall',
  RECOMMENDED_TRACKS: 'recommendedTracks',
  MY_LESSONS: 'my-lessons',
} as const;

export type WidgetName = (typeof WIDGETS)[keyof typeof WIDGETS];

/**
 * The fallback matters to `widgetSwitch`: its `in` test would throw on undefined.
 */
export const getHomeConfig = (state: RootState): HomeConfig => getDesign(state).homeConfig ?? EMPTY_MAP;

export const getHomePageDefaultTab = (state: RootState) => getDesign(state).defaultHomeRoute?.name;

/**
 * The shared empty list keeps one reference, so a component that selects it is not rendered again
 * for a new but equal array.
 */
export const getWidgetCarouselBlocList = (state: RootState): readonly string[] =>
  getHomeConfig(state).lessonCarousel?.blocList ?? EMPTY_LIST;

/** The default counts only where the design does not mention the widget at all. */
const widgetSwitch =
  (key: string, { byDefault = false } = {}) =>
  (state: RootState) => {
    const config = getHomeConfig(state);
    // A widget that is mentioned without `active` is off, even if its default is on: `{ tracks: {
    // position: 1 } }` gives false for the tracks, while `{}` gives true.
    return key in config ? Boolean(config[key]?.active) : byDefault;
  };

/**
 * The carousel and the tracks show unless the design turns them off. The widgets below stay hidden
 * until the design turns them on.
 */
export const isWidgetLessonCarouselActive = widgetSwitch('lessonCarousel', { byDefault: true });
export const isWidgetTracksActive = widgetSwitch('tracks', { byDefault: true });
export const isWidgetTipsActive = widgetSwitch('tips');
export const isWidgetGlobalStatsActive = widgetSwitch('globalStatsWidget');
export const isWidgetRankingActive = widgetSwitch('rankingWidget');
export const isWidgetAuthorActive = widgetSwitch('authorWidget');
export const isWidgetLiveSessionActive = widgetSwitch('currentLiveSessions');
export const isCatalogWidgetEnabled = widgetSwitch('catalog');
export const isWidgetLessonFeaturedActive = widgetSwitch('lessonFeatured');
export const isWidgetRankingSmallActive = widgetSwitch('rankingSmall');
export const isWidgetGlobalStatsSmallActive = widgetSwitch('globalStatsSmall');
export const isWidgetAuthorSmallActive = widgetSwitch('authorSmall');
export const isRecommendedTracksEnabled = widgetSwitch('recommendedTracks');

export const getCatalogThumbnail = (design: Design | undefined) => design?.catalog?.thumbnail?.[0];

export const getCatalogThumbnailUrl = (design: Design | undefined) => getCatalogThumbnail(design)?.url ?? '';

/**
 * `||` replaces 0 as well as a missing number, so a limit of 0 gives 10 here and 6 on small
 * screens.
 */
export const getCatalogMaxElementCountOnLargeScreen = (design: Design | undefined) =>
  design?.homeConfig?.catalog?.maxElementCountOnLargeScreen || 10;

export const getCatalogMaxElementCountOnSmallScreen = (design: Design | undefined) =>
  design?.homeConfig?.catalog?.maxElementCountOnSmallScreen || 6;

/**
 * The background image stands in only when the list of banners is missing or empty. Once there are
 * banners, a search that finds none of this type gives undefined, so callers must be ready for
 * that as well as for the empty text.
 */
export function getHomeBannerUrl(design: Design | undefined, imageType: string) {
  if (!design) return '';
  const banners = design.homeBannerImage;
  return banners?.length ? findImageByType(banners, imageType)?.url : design.backgroundImageUrl;
}
