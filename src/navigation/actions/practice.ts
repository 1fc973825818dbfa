import { Dimensions } from 'react-native';
import { translate } from '#/i18n/translate';
import type { IChallenge } from '#/models/challenge/challenge';
import { getNextChallengeLesson } from '#/models/challenge/selectors';
import { isEmpty } from '#/models/helpers/collections';
import type { Lesson } from '#/models/lessons/lesson';
import { withStoredChapters } from '#/models/lessons/mergedLessons';
import { availableQuizzes } from '#/models/revision/pools';
import { getUserProfile } from '#/models/user/selectors';
import { startLesson } from '#/services/active-lessons/attemptActions';
import { lessonDisplayed } from '#/services/app-context/actions';
import { addNotification } from '#/services/toasts/popupNotifications';
import type { Thunk } from '#/store/types';
import { navigate, replace } from '../navigationService';
import { goToLesson } from './lesson';

export const goToMemorize = (): Thunk => (dispatch, getState) => {
  if (!isEmpty(availableQuizzes(getState()).questions)) navigate('Memorize');
  else dispatch(explainNothingToPractise('memorize'));
};

export const backToMemorize = (): Thunk => () => navigate('MemorizeStart');

export const startMemorisation = (): Thunk => () => navigate('MemorizeFollow');

export const goToMemorizeFinish = (): Thunk => () => replace('MemorizeFinish');

/** Opens the timed challenge, over the lessons that are still to do. */
export const goToObjective = (): Thunk => (dispatch, getState) => {
  if (getNextChallengeLesson(getState())) navigate('Challenge');
  else dispatch(explainNothingToPractise('objective'));
};

/** Begins the lesson, unless it is under way already, and opens it within the challenge. */
export const playInChallenge =
  (lesson: Lesson, challenge: IChallenge): Thunk =>
  (dispatch, getState) => {
    const state = getState();
    dispatch(lessonDisplayed(lesson._id));
    // Its random questions are drawn from its chapters, which an entry of a list lacks.
    dispatch(startLesson(getUserProfile(state), withStoredChapters(state, lesson)));
    dispatch(goToLesson(lesson, { challenge }));
  };

/** Its time is over. The lesson under way is finished only if it was played to its end. */
export const finishChallenge =
  (lesson: Lesson, challenge: IChallenge): Thunk =>
  () =>
    navigate('LessonFinish', { lessonId: lesson._id, challenge, endedChallenge: challenge.start });

export const explainNothingToPractise = (feature: 'memorize' | 'objective') =>
  addNotification({
    title: translate(`global-user:${feature}.errorTitle`),
    text: translate(`global-user:${feature}.errorText`),
    duration: 5000,
    backgroundColor: '#fff',
    textColor: '#015b94',
    style: { position: 'absolute', left: 0, top: 0.2 * Dimensions.get('window').height, width: '90%' },
  });
