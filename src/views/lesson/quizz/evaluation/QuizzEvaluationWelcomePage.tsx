import { useTranslation } from '#/i18n/useTranslation';
import { humanizeSeconds } from '#/models/chapters/chapterDuration';
import type { Design } from '#/models/design/design';
import { EvaluationPage } from './EvaluationPage';

type Props = {
  design: Design;
  nbQuestions: number;
  /** Seconds. */
  maxDelay?: number;
  onStartQuizzEvaluation: () => void;
};

export function QuizzEvaluationWelcomePage({ design, nbQuestions, maxDelay, onStartQuizzEvaluation }: Props) {
  const t = useTranslation();
  const lines = [
    t('global-user:lesson.chapter.evaluation.bannerMessage1'),
    t('global-user:lesson.chapter.evaluation.bannerMessageNbQuestions', { count: nbQuestions }),
    ...(maxDelay
      ? [t('global-user:lesson.chapter.evaluation.bannerMessageDelay', { maxDelay: humanizeSeconds(maxDelay) })]
      : []),
    t('global-user:lesson.chapter.evaluation.areYouReady'),
  ];
  const action = t('global-user:lesson.chapter.evaluation.startEvaluation');
  return <EvaluationPage design={design} lines={lines} action={action} onPress={onStartQuizzEvaluation} />;
}
