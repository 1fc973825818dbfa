/*
 * Forms the first step of a question tip, where the question is typed beneath a banner. What is
 * typed goes through the shared notion handler as the tip's title, which the second step repeats.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { useEditedTip } from '../content/useEditedTip';
import { useNotionHandlers } from '../content/useNotionHandlers';
import { EditContentQuestionForm } from './EditContentQuestionForm';
import { QuestionStepFrame } from './QuestionStepFrame';
import { TipsQuestionStepBanner } from './TipsQuestionStepBanner';

export function TipsQuestionTitleStep() {
  const t = useTranslation();
  const tip = useEditedTip();
  // Half of this becomes the least height of the question area: a window 800 high gives 400.
  // Longer questions can still extend it.
  const windowHeight = useAppSelector((state) => getWindowDimensions(state).height);
  const { onTitleChange } = useNotionHandlers(tip?.cid);
  // The field below is keyed by the tip's id, so another tip gets a fresh input.
  if (!tip) return null;
  return (
    <QuestionStepFrame>
      <TipsQuestionStepBanner
        infoLabel={t('global-user:tipsEdit.content.questionStepOne')}
        title={t('global-user:tipsEdit.content.questionTitle')}
      />
      <View style={[styles.question, { minHeight: windowHeight / 2 }]}>
        <EditContentQuestionForm key={tip.cid} tip={tip} onQuestionChange={onTitleChange} />
      </View>
    </QuestionStepFrame>
  );
}

const styles = StyleSheet.create({ question: { padding: 20 } });
