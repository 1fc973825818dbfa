/*
 * Forms the second step of a question tip, where categories and a description are added beneath a
 * banner that repeats the question. The tip comes from the editing context and edits go out
 * through the shared notion handlers, so this step holds no draft. The first step writes the title
 * that is shown here as additional information.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getCategoriesById } from '#/models/categories/selectors';
import { getTipContent, getTipTitle } from '#/models/tips/tipContent';
import { useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { CategoriesField } from '../content/CategoriesField';
import { ChipCloseIcon } from '../content/chips';
import { EditContentTextInput } from '../content/EditContentTextInput';
import { useEditedTip } from '../content/useEditedTip';
import { useNotionHandlers } from '../content/useNotionHandlers';
import { QuestionStepFrame } from './QuestionStepFrame';
import { TipsQuestionStepBanner } from './TipsQuestionStepBanner';

export function TipsQuestionContextStep() {
  const t = useTranslation();
  const design = useDesign();
  const categories = useAppSelector(getCategoriesById);
  const tip = useEditedTip();
  // Called before the check for a tip because hooks can't be skipped, hence the id that may be
  // undefined.
  const { onContentChange, onCategoriesChange, onRemovedCategory } = useNotionHandlers(tip?.cid);
  if (!tip) return null;
  // The description field is keyed by the tip's id, so switching tips remounts it instead of
  // carrying over state from the previous one. Each category chip gets the removal callback that
  // the categories field supplies.
  return (
    <QuestionStepFrame>
      <TipsQuestionStepBanner
        infoLabel={t('global-user:tipsEdit.content.questionStepTwo')}
        title={t('global-user:tipsEdit.content.questionContext')}
        additionalInformation={getTipTitle(tip)}
      />
      <View style={styles.fields}>
        <CategoriesField
          tip={tip}
          design={design}
          categories={categories}
          renderChip={(category, remove) => (
            <ChipCloseIcon
              key={category._id}
              text={category.name}
              mainColor={design.mainColorText}
              secondaryColor={design.mainColor}
              onClosePress={remove}
            />
          )}
          onChange={onCategoriesChange}
          onRemove={onRemovedCategory}
        />
        <EditContentTextInput
          key={tip.cid}
          multiline
          hideError
          label={t('global-user:tipsEdit.content.description')}
          placeholder={t('global-user:tipsEdit.content.descriptionPlaceholder')}
          value={getTipContent(tip)}
          onChangeText={onContentChange}
        />
      </View>
    </QuestionStepFrame>
  );
}

const styles = StyleSheet.create({ fields: { gap: 24, padding: 20 } });
