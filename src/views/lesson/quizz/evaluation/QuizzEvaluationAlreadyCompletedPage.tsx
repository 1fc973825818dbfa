import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function QuizzEvaluationAlreadyCompletedPage({ onClosePress }: { design: Design; onClosePress: () => void }) {
  const t = useTranslation();
  return (
    <PlaceholderModal feature={t('global-user:lesson.chapter.evaluation.alreadyCompleted')} onClose={onClosePress} />
  );
}
