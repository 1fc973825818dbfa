import { Dimensions } from 'react-native';
import { translate } from '#/i18n/translate';
import type { IChallenge } from '#/models/challenge/challenge';
import { isEmpty } from '#/models/helpers/collections';
import type { Lesson } from '#/models/lessons/lesson';
import { filterAllowedForObjective } from '#/models/lessons/lists/filters';
import { filterAchieved } from '#/models/lessons/lists/learnerLessons';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { availableQuizzes } from '#/models/revision/pools';
import { addNotification } from '#/services/toasts/popupNotifications';
import type { Thunk } from '#/store/types';
import { navigate, replace } from '../navigationService';

export const goToMemorize = (): Thunk => (dispatch, getState) => {
  if (!isEmpty(availableQuizzes(getState()).questions)) navigate('Memorize');
  else dispatch(explainNothingToPractise('memorize'));
};

export const backToMemorize = (): Thunk => () => navigate('MemorizeStart');

export const startMemorisation = (): Thunk => () => navigate('MemorizeFollow');

export const goToMemorizeFinish = (): Thunk => () => replace('MemorizeFinish');

/** Opens the timed challenge, over the lessons that are still to do. */
export const goToObjective = (): Thunk => (dispatch, getState) => {
  const stillToDo = filterAchieved(filterAllowedForObjective(getAllAvailableLessons(getState())));
  if (stillToDo.length > 0) navigate('Challenge');
  else dispatch(explainNothingToPractise('objective'));
};

export const finishChallenge =
  (lesson: Lesson, challenge: IChallenge): Thunk =>
  () =>
    navigate('LessonFinish', { lessonId: lesson._id, challenge });

const explainNothingToPractise = (feature: 'memorize' | 'objective') =>
  addNotification({
    title: translate(`global-user:${feature}.errorTitle`),
    text: translate(`global-user:${feature}.errorText`),
    duration: 5000,
    backgroundColor: '#fff',
    textColor: '#015b94',
    style: { position: 'absolute', left: 0, top: 0.2 * Dimensions.get('window').height, width: '90%' },
  });
