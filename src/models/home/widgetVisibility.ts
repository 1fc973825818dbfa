import * as switches from '#/models/app-context/homeWidgets';
import { isLiveModuleEnabled, isRankingActive } from '#/models/app-context/memberOptions';
import { isUgcEnabled } from '#/models/design/selectors';
import { isEmpty } from '#/models/helpers/collections';
import { hasFeaturedLessonsReselect } from '#/models/lessons/lists/featuredLessons';
import { hasAvailablesLiveSessions } from '#/models/sessions/liveSessions';
import { hasTips } from '#/models/tips/tipsSelectors';
import { getTrackRecommendations } from '#/models/tracks/recommendations';
import type { RootState } from '#/store/types';

// The organisation's switch is always asked first: what is off costs nothing.

export const canShowLiveSessionWidget = (state: RootState) =>
  switches.isWidgetLiveSessionActive(state) && isLiveModuleEnabled(state) && hasAvailablesLiveSessions(state);

export const canShowLessonFeaturedWidget = (state: RootState) =>
  switches.isWidgetLessonFeaturedActive(state) && hasFeaturedLessonsReselect(state);

export const canShowLessonTabsViewerWidget = (state: RootState) =>
  switches.isWidgetLessonCarouselActive(state) && switches.getWidgetCarouselBlocList(state).length > 0;

export const canShowTipsHorizontalScrollWidget = (state: RootState) =>
  switches.isWidgetTipsActive(state) && isUgcEnabled(state) && hasTips(state);

export const canShowRankingSmallWidget = (state: RootState) =>
  switches.isWidgetRankingSmallActive(state) && isRankingActive(state);

export const canShowTrackRecommendationsWidget = (state: RootState) =>
  switches.isRecommendedTracksEnabled(state) && !isEmpty(getTrackRecommendations(state));

export const canShowTrackLargeListWidget = switches.isWidgetTracksActive;
export const canShowAuthorSmallWidget = switches.isWidgetAuthorSmallActive;
export const canShowGlobalStatsSmallWidget = switches.isWidgetGlobalStatsSmallActive;
export const canShowCatalogWidget = switches.isCatalogWidgetEnabled;
