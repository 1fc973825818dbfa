import Play from 'lucide-react-native/icons/play';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import StepForward from 'lucide-react-native/icons/step-forward';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Lesson } from '#/models/lessons/lesson';
import { isBattle } from '#/models/lessons/lessonFields';
import type { LessonStartAction } from '#/models/lessons/startPage';
import { goToScanner } from '#/navigation/actions/drawer';
import { goToDiagnostic, goToLesson } from '#/navigation/actions/lesson';
import { retryLesson, startLesson } from '#/services/active-lessons/attemptActions';
import { useAppDispatch } from '#/store/hooks';
import { BattleIcon, CodeActivationIcon } from '#/views/catalogue/lessons/lessonIcons';
import type { RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { SystemEyeIcon } from '#/views/components/icons/SystemEyeIcon';
import { white } from '#/views/components/theme/palette';
import type { BlockProps } from '../useLessonStartProps';
import { LessonCommonActionBtn } from './LessonCommonActionBtn';

type Props = RoundedButtonProps & BlockProps<'design' | 'user'>;

const StartIcon = lineIcon(Play, { solid: true });
const ContinueIcon = lineIcon(StepForward, { solid: true });
const RestartIcon = lineIcon(RotateCcw, { strokeWidth: 2.5 });

export const ACTION_BUTTONS: Record<LessonStartAction, ComponentType<Props>> = {
  scan: LessonScanBtn,
  battle: LessonStartBattleBtn,
  start: LessonStartBtn,
  continue: LessonContinueBtn,
  restart: LessonRestartBtn,
  review: LessonReviewBtn,
  diagnostic: LessonSeeDiagnosticBtn,
};

/** A browser has no scanner: there the code is typed. */
export const isOffered = (action: LessonStartAction) => action !== 'scan' || Platform.OS !== 'web';

function LessonScanBtn(props: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const scan = () => dispatch(goToScanner());
  return <ActionButton text={t('global-user:search.scan')} Icon={CodeActivationIcon} onPress={scan} {...props} />;
}

function LessonStartBattleBtn(props: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const text = t('global-user:lesson.startPage.battle.start');
  return <ActionButton text={text} Icon={BattleIcon} onPress={() => dispatch(goToLesson(props.lesson))} {...props} />;
}

function LessonStartBtn(props: Props) {
  const t = useTranslation();
  const text = t(
    isBattle(props.lesson) ? 'global-user:lesson.battle.soloMode' : 'global-user:lesson.startPage.standard.start',
  );
  return <PlayAloneButton text={text} Icon={StartIcon} {...props} />;
}

function LessonContinueBtn(props: Props) {
  const t = useTranslation();
  return <PlayAloneButton text={t('global-user:lesson.startPage.standard.continue')} Icon={ContinueIcon} {...props} />;
}

function LessonRestartBtn(props: Props) {
  const { lesson } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();

  const restart = () => {
    if (lesson.lessonActive) dispatch(retryLesson(lesson, lesson.lessonActive));
    // No timer of this button's own: the new attempt unmounts it.
    setTimeout(() => dispatch(playAlone(lesson)), 0);
  };

  const text = t('global-user:lesson.startPage.standard.restart');
  return <ActionButton text={text} Icon={RestartIcon} onPress={restart} {...props} />;
}

function LessonReviewBtn(props: Props) {
  const t = useTranslation();
  const text = t('global-user:lesson.startPage.standard.review');
  return <PlayAloneButton text={text} Icon={SystemEyeIcon} variant="outlined" {...props} />;
}

function LessonSeeDiagnosticBtn(props: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const text = t('global-user:lesson.chapter.quizz.diagnostic.seeResults');
  const open = () => dispatch(goToDiagnostic(props.lesson._id));
  return <ActionButton text={text} variant="outlined" onPress={open} {...props} />;
}

/** Beside the battle button it takes second place. */
function PlayAloneButton(props: Props) {
  const { lesson, user } = props;
  const dispatch = useAppDispatch();

  const play = () => {
    dispatch(startLesson(user, lesson));
    dispatch(playAlone(lesson));
  };

  return <ActionButton variant={isBattle(lesson) ? 'outlined' : undefined} onPress={play} {...props} />;
}

function ActionButton({ design, lesson: _lesson, user: _user, ...button }: Props) {
  const look =
    button.variant === 'outlined'
      ? { bgColor: white, textColor: design.mainColor }
      : { bgColor: design.mainColor, textColor: design.mainColorText };
  return <LessonCommonActionBtn showsPressFirst {...look} {...button} />;
}

const playAlone = (lesson: Lesson) => goToLesson(lesson, isBattle(lesson) ? { soloMode: true } : {});
