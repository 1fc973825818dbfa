import type { Id } from '#/models/types';
import type { Thunk } from '#/store/types';
import { navigate } from '../navigationService';
import type { MainStackParams } from '../routes/routeParams';

export const goToDiscussionList =
  (params: MainStackParams['DiscussionList']): Thunk =>
  () =>
    navigate('DiscussionList', params);

export const goToDiscussionCommentsList =
  (params: MainStackParams['DiscussionCommentsList']): Thunk =>
  () =>
    navigate('DiscussionCommentsList', params);

export const goToDiscussionListTimeline = ({ timelineActionCommonId }: { timelineActionCommonId: string }) =>
  goToDiscussionList({ type: 'timeline', contentId: timelineActionCommonId });

export const goToDiscussionListLesson = ({ _lessonId }: { _lessonId: Id }) =>
  goToDiscussionList({ type: 'lesson', contentId: _lessonId });

export const goToDiscussionListLessonSession = ({ _lessonSessionId }: { _lessonSessionId: Id }) =>
  goToDiscussionList({ type: 'lesson-session', contentId: _lessonSessionId });

export const goToDiscussionCommentsListTimeline = ({
  timelineActionCommonId,
  discussionId,
}: {
  timelineActionCommonId: string;
  discussionId: string;
}) => goToDiscussionCommentsList({ type: 'timeline', contentId: timelineActionCommonId, discussionId });
