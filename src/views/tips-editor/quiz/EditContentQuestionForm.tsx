/*
 * Draws the multiline field for a question, whose text is stored as the tip's title, and hands
 * each change to the caller without keeping any state of its own here.
 */
import { useTranslation } from '#/i18n/useTranslation';
import type { Tip } from '#/models/tips/tip';
import { getTipTitle } from '#/models/tips/tipContent';
import { EditContentTextInput } from '../content/EditContentTextInput';

type Props = { tip: Tip; onQuestionChange: (question: string) => void };

export function EditContentQuestionForm({ tip, onQuestionChange }: Props) {
  const t = useTranslation();
  return (
    <EditContentTextInput
      multiline
      hideError
      label={t('global-user:tipsEdit.content.question')}
      placeholder={t('global-user:tipsEdit.content.questionPlaceholder')}
      value={getTipTitle(tip)}
      onChangeText={onQuestionChange}
    />
  );
}
