/*
 * Lays out the fields of a tip's article: an optional cover, the title, the text and the
 * categories. Values are read from the tip on each render, and changes go out through the
 * handlers, so the form keeps no state of its own. The same render runs the quality check on the
 * article and places its errors at the title and the text. The text fields delay their handlers,
 * so the tip may lag behind what is on screen.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Category } from '#/models/categories/category';
import type { Design } from '#/models/design/design';
import { ERROR_CODES } from '#/models/quality/errorCodes';
import { getChapterQualityReport } from '#/models/quality/reports';
import { getTipCoverAddress } from '#/models/tips/editing/tipFiles';
import { getUploadPath } from '#/models/tips/editing/uploadPaths';
import type { Tip } from '#/models/tips/tip';
import { getTipContent, getTipNotion, getTipTitle } from '#/models/tips/tipContent';
import type { ById, Id } from '#/models/types';
import type { PickedImage } from '#/platform/pictures/imagePicker';
import { CategoriesField } from './CategoriesField';
import { RemovableChip } from './chips';
import { EditContentTextInput } from './EditContentTextInput';
import { ImageChooserInput } from './ImageChooserInput';

type Props = {
  tip: Tip;
  design: Design;
  categories?: ById<Category>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Called with the text when the typing pauses or the field is left, not for each letter. The
   * same holds for `onContentChange`.
   */
  onTitleChange: (title: string) => void;
  onContentChange: (content: string) => void;
  onCategoriesChange: (categoryIds: readonly Id[]) => void;
  onRemovedCategory: (category: Category) => void;
  /** Without it there is no cover. */
  onImageChange?: (image: PickedImage | null) => void;
};

/**
 * The size asked of the picker, in pixels. It also gives the box its shape: 1600 / 800 is a ratio
 * of 2, twice as wide as high.
 */
const COVER = { imageWidth: 1600, imageHeight: 800 };

/** The article of a tip. */
export function EditContentNotionForm({ tip, design, categories, containerStyle, onImageChange, ...handlers }: Props) {
  const t = useTranslation();
  // The check gets the article without its icons. A tip with no notion yet is checked as an empty
  // chapter, so that its required fields are marked instead of the check being left out.
  const { icons: _, ...chapter } = getTipNotion(tip) ?? {};
  const report = getChapterQualityReport({ chapter, chapterIndex: 0 });
  // Gives the message for one code of the report, or undefined. An entry with that code but a
  // status other than 'ERROR' shows nothing.
  const errorIf = (wanted: string) =>
    report.some(({ code, status }) => code === wanted && status === 'ERROR')
      ? t('global-user:requiredField')
      : undefined;

  // The chips use the design's colours the other way round from the cover's button: the text
  // colour fills them, and the main colour draws their border, name and cross.
  return (
    <View style={[styles.form, containerStyle]}>
      {onImageChange && (
        <ImageChooserInput
          {...COVER}
          imageUrl={getTipCoverAddress(tip)}
          path={getUploadPath({ type: 'TIPS-NEWS', data: { tipCid: tip.cid } })}
          mainColor={design.mainColor}
          secondaryColor={design.mainColorText}
          onImageChange={onImageChange}
        />
      )}
      <EditContentTextInput
        label={t('global-user:tipsEdit.content.title')}
        error={errorIf(ERROR_CODES.CHAPTER_NAME_EMPTY)}
        value={getTipTitle(tip)}
        onChangeText={handlers.onTitleChange}
      />
      <EditContentTextInput
        multiline
        label={t('global-user:tipsEdit.content.content')}
        error={errorIf(ERROR_CODES.CHAPTER_CONTENT_EMPTY)}
        value={getTipContent(tip)}
        onChangeText={handlers.onContentChange}
      />
      <CategoriesField
        tip={tip}
        design={design}
        categories={categories}
        renderChip={(category, remove) => (
          <RemovableChip
            key={category._id}
            text={category.name}
            mainColor={design.mainColorText}
            secondaryColor={design.mainColor}
            onRemove={remove}
          />
        )}
        onChange={handlers.onCategoriesChange}
        onRemove={handlers.onRemovedCategory}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16, padding: 16 } });
