/*
 * Closes a lesson at once when it is achieved, and otherwise puts a question in the confirm portal
 * first. The question is drawn outside this component, so the component has to hide it itself: on
 * either answer, and when it unmounts.
 */
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import { PORTALS } from '#/models/portals/portals';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isAchieved } from '#/models/progress/lessonSuccess';
import { closeLesson } from '#/navigation/actions/lesson';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import { CloseIconButton } from './CloseIconButton';

type Props = {
  lesson: Lesson | undefined;
  lessonActive?: LessonActive;
  design: Design;
  /** Takes the place of closing the lesson. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  iconColor?: string;
};

/** Asks before it leaves a lesson that is not finished. */
export function CloseLessonButton({ lesson, lessonActive, onPress, ...look }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();

  // The browser's back button may take the lesson from under the question.
  useEffect(() => () => dispatch(hidePortal(PORTALS.CONFIRM_MODAL)), [dispatch]);

  const hideQuestion = () => dispatch(hidePortal(PORTALS.CONFIRM_MODAL));
  // Serves both the direct way out and the confirmed one. Hiding comes before leaving, and does no
  // more than that when no question was open.
  const close = () => {
    hideQuestion();
    dispatch(closeLesson());
  };
  const ask = () => {
    const text = t('global-user:lesson.close.question');
    dispatch(showPortal(PORTALS.CONFIRM_MODAL, { text, position: 'top', onConfirm: close, onClose: hideQuestion }));
  };

  // A given `onPress` replaces both ways, so no question is asked then. As a handler is passed in
  // every case, `CloseIconButton` never opens a modal of its own here.
  return <CloseIconButton {...look} onPress={onPress ?? (isAchieved(lesson, lessonActive) ? close : ask)} />;
}
