import type { ComponentType } from 'react';
import { ITimelineActionTypes as Types } from '#/models/feed/timelineAction';
import { NewBadgeTimelineWidget } from './badge/NewBadgeTimelineWidget';
import { ActivityCapsulePublishedTimelineWidget, ActivityCapsuleSharedTimelineWidget } from './lessons/lessonWidgets';
import { MemorizationSuggestionWidget } from './memorization/MemorizationSuggestionWidget';
import { AutoRankingTimelineWidget } from './ranking/AutoRankingTimelineWidget';
import { ActivityTipsQuestionPublishedTimelineWidget } from './tips/ActivityTipsQuestionPublishedTimelineWidget';
import {
  ActivityTipsNewsPublishedTimelineWidget,
  ActivityTipsPublishedTimelineWidget,
  ActivityTipsSharedTimelineWidget,
} from './tips/tipWidgets';
import type { WidgetProps } from './widgetProps';

/** The card of each type of action. The server may send types that this version doesn't know. */
export const ACTIONS_WIDGET_DATA: ReadonlyMap<string, ComponentType<WidgetProps>> = new Map([
  [Types.AUTO_RANKING, AutoRankingTimelineWidget],
  [Types.AUTO_MEMORIZATION_SUGGESTION, MemorizationSuggestionWidget],
  [Types.ACTIVITY_NEW_BADGE, NewBadgeTimelineWidget],
  [Types.ACTIVITY_CAPSULE_PUBLISHED, ActivityCapsulePublishedTimelineWidget],
  [Types.ACTIVITY_SHARE_CAPSULE, ActivityCapsuleSharedTimelineWidget],
  [Types.ACTIVITY_TIPS_PUBLISHED, ActivityTipsPublishedTimelineWidget],
  [Types.ACTIVITY_TIPS_NEWS_PUBLISHED, ActivityTipsNewsPublishedTimelineWidget],
  [Types.ACTIVITY_TIPS_QUESTION_PUBLISHED, ActivityTipsQuestionPublishedTimelineWidget],
  [Types.ACTIVITY_SHARE_TIPS, ActivityTipsSharedTimelineWidget],
]);
