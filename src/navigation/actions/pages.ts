import { FILTER_KEYS, MAIN_FILTERS } from '#/models/filters/filterKeys';
import type { Id } from '#/models/types';
import { updateFilter } from '#/services/app-context/filters';
import type { Thunk } from '#/store/types';
import { navigate, pushPage } from '../navigationService';

export const goToLessonSearch =
  (search?: string): Thunk =>
  () =>
    navigate('LessonSearch', { search });

export const goToLessonList =
  ({ social }: { social?: string } = {}): Thunk =>
  (dispatch) => {
    if (social)
      dispatch(updateFilter({ filterKey: FILTER_KEYS.LESSON_LIST, filter: MAIN_FILTERS.SOCIAL, value: social }));
    navigate('LessonList');
  };

export const goToTrackRecommendedList = (): Thunk => () => navigate('TrackRecommendedList');

export const goToTrack =
  (trackId: Id): Thunk =>
  () =>
    navigate('TrackPage', { trackId });

export const goToStartLesson =
  (lessonId: Id): Thunk =>
  () =>
    navigate('LessonStart', { lessonId });

export const pushStartLessonPage =
  (lessonId: Id): Thunk =>
  () =>
    pushPage('LessonStart', { lessonId });

export const goToAuthorListPage = (): Thunk => () => navigate('AuthorList');

export const goToViewTipsPage = (): Thunk => () => navigate('ViewTipsPage');

export const goToViewTip =
  (tipsCid: string | undefined): Thunk =>
  () =>
    navigate('ViewTipPage', { tipsCid });

export const goToViewTipsCategory =
  (categoryId: Id): Thunk =>
  () =>
    navigate('ViewTipsCategory', { categoryId });

export const goToLiveSessionsList = (): Thunk => () => navigate('LiveList');

export const goToLiveSessionCreation = (): Thunk => () => navigate('LiveSessionCreation');

export const suggestContent = (): Thunk => () => navigate('SuggestContent');
