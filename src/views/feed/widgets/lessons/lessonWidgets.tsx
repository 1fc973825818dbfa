/*
 * Shows a lesson in the feed, either as published or as shared by someone. Both widgets only
 * choose the texts and the props of the frame; CapsuleCommonWidget finds the lesson through the
 * action and picks the layout by isLarge. When the lesson or the sharer cannot be found, the card
 * is not rendered at all.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { getLessonFromAction, getSourceUserFromActions } from '#/models/feed/actionContent';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import { forumName } from '#/models/user/displayNames';
import { useAppSelector } from '#/store/hooks';
import { LessonDetailedCardItem } from '#/views/catalogue/lessons/cards/LessonDetailedCardItem';
import { useDesign } from '#/views/components/theme/useDesign';
import { WidgetsWrapper } from '../frame/WidgetsWrapper';
import type { WidgetProps } from '../widgetProps';
import { LessonLineItem } from './LessonLineItem';

export function ActivityCapsulePublishedTimelineWidget(props: WidgetProps) {
  const t = useTranslation();
  return <CapsuleCommonWidget {...props} title={t('global-user:timelineWidgets.activity-capsule-published.title')} />;
}

export function ActivityCapsuleSharedTimelineWidget({ action, isLarge, style }: WidgetProps) {
  const t = useTranslation();
  const sharer = getSourceUserFromActions(action);
  if (!sharer) return null;
  // Only these three props go on. Without a timelineActionCommonId or a tip, WidgetsWrapper builds
  // no footer, whereas the published card passes on everything it was given.
  return (
    <CapsuleCommonWidget
      {...{ action, isLarge, style }}
      title={t('global-user:timelineWidgets.activity-capsule-shared.title')}
      subtitle={t('global-user:timelineWidgets.activity-capsule-shared.subtitle', { shareName: forumName(sharer) })}
    />
  );
}

function CapsuleCommonWidget(frame: ComponentProps<typeof WidgetsWrapper>) {
  const design = useDesign();
  const lesson = useAppSelector((state) => getLessonFromAction(state, frame.action));
  // Has to run before the test for a missing lesson, because hooks must be called in the same
  // order at each render. Hence the lesson?._id, which may be undefined here.
  const lessonActivity = useAppSelector((state) => getLessonActivity(getLessonsActivities(state), lesson?._id));
  if (!lesson) return null;
  return (
    <WidgetsWrapper {...frame}>
      {frame.isLarge ? (
        <LessonDetailedCardItem {...{ lesson, lessonActivity, design }} disableHover />
      ) : (
        <LessonLineItem {...{ lesson, lessonActivity }} mainColor={design.mainColor} />
      )}
    </WidgetsWrapper>
  );
}
