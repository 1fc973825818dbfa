import type { ComponentType } from 'react';
import { WIDGETS, type WidgetName } from '#/models/app-context/homeWidgets';
import * as visibility from '#/models/home/widgetVisibility';
import type { RootState } from '#/store/types';
import { CatalogCategoriesWidget } from './catalogue/CatalogCategoriesWidget';
import { LessonFeaturedWidget } from './featured/LessonFeaturedWidget';
import { LessonTabsViewerLarge, LessonTabsViewerSmall } from './lessons/lessonTabsViewer';
import { MyLessonsLarge, MyLessonsSmall } from './lessons/myLessons';
import { LiveSessionsWidget } from './sessions/LiveSessionsWidget';
import { AuthorSmallWidget } from './statistics/AuthorSmallWidget';
import { GlobalStatsSmallWidget } from './statistics/GlobalStatsSmallWidget';
import { RankingSmallWidget } from './statistics/RankingSmallWidget';
import { TipsHorizontalScrollWidget } from './tips/TipsHorizontalScrollWidget';
import { RecommendedTracksWidget } from './tracks/RecommendedTracksWidget';
import { TrackLargeListLarge } from './tracks/TrackLargeListLarge';
import { TrackLargeListSmall } from './tracks/TrackLargeListSmall';
import type { WidgetProps } from './widgetProps';

type Widget = ComponentType<WidgetProps>;

type WidgetData = {
  readonly SmallComponent: Widget;
  /** None where the large banner tells the same. */
  readonly LargeComponent?: Widget;
  readonly selector: (state: RootState) => boolean;
};

const onAllScreens = (Component: Widget) => ({ SmallComponent: Component, LargeComponent: Component });

/** In the order of the page, which no organisation can change. */
export const WIDGETS_DATA: Readonly<Record<WidgetName, WidgetData>> = {
  [WIDGETS.LIVE_SESSIONS]: { ...onAllScreens(LiveSessionsWidget), selector: visibility.canShowLiveSessionWidget },
  [WIDGETS.MY_LESSONS]: { SmallComponent: MyLessonsSmall, LargeComponent: MyLessonsLarge, selector: () => true },
  [WIDGETS.LESSON_FEATURED]: {
    ...onAllScreens(LessonFeaturedWidget),
    selector: visibility.canShowLessonFeaturedWidget,
  },
  [WIDGETS.LESSON_TABS_VIEWER]: {
    SmallComponent: LessonTabsViewerSmall,
    LargeComponent: LessonTabsViewerLarge,
    selector: visibility.canShowLessonTabsViewerWidget,
  },
  [WIDGETS.TIPS_HORIZONTAL_SCROLL]: {
    ...onAllScreens(TipsHorizontalScrollWidget),
    selector: visibility.canShowTipsHorizontalScrollWidget,
  },
  [WIDGETS.RECOMMENDED_TRACKS]: {
    ...onAllScreens(RecommendedTracksWidget),
    selector: visibility.canShowTrackRecommendationsWidget,
  },
  [WIDGETS.CATALOG_CATEGORIES]: { ...onAllScreens(CatalogCategoriesWidget), selector: visibility.canShowCatalogWidget },
  [WIDGETS.AUTHOR_SMALL]: { ...onAllScreens(AuthorSmallWidget), selector: visibility.canShowAuthorSmallWidget },
  [WIDGETS.GLOBAL_STATS_SMALL]: {
    SmallComponent: GlobalStatsSmallWidget,
    selector: visibility.canShowGlobalStatsSmallWidget,
  },
  [WIDGETS.RANKING_SMALL]: { SmallComponent: RankingSmallWidget, selector: visibility.canShowRankingSmallWidget },
  [WIDGETS.TRACK_LARGE_LIST]: {
    SmallComponent: TrackLargeListSmall,
    LargeComponent: TrackLargeListLarge,
    selector: visibility.canShowTrackLargeListWidget,
  },
};
