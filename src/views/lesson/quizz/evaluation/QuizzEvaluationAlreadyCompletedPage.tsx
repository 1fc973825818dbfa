import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { EvaluationPage } from './EvaluationPage';

export function QuizzEvaluationAlreadyCompletedPage({
  design,
  onClosePress,
}: {
  design: Design;
  onClosePress: () => void;
}) {
  const t = useTranslation();
  const lines = [t('global-user:lesson.chapter.evaluation.alreadyCompleted')];
  return <EvaluationPage design={design} lines={lines} action={t('global-user:close')} onPress={onClosePress} />;
}
