/*
 * Gives the desktop viewer its navigation, with the title and text above the buttons when the tip
 * is a video or has no type. The place of a name in the list of pages is the index that is
 * compared with pageIndex and sent to changePage. A press changes nothing here by itself: the
 * highlight moves once the parent passes a new pageIndex.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import { getTipContent, getTipTitle, getTipType, isVideoTip } from '#/models/tips/tipContent';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { bodyText, white } from '#/views/components/theme/palette';
import { MarkdownRenderer } from '#/views/content/markdown/MarkdownRenderer';

type Props = {
  tip: Tip;
  design: Design;
  pageIndex: number;
  /**
   * Has to match the page order of the viewer, since it moves the finish button from index 1 to
   * index 2.
   */
  hasQuestion: boolean;
  /**
   * Bars the finish button alone, so the user can still move between the content and the question.
   */
  awaitsAnswer: boolean;
  changePage: (index: number) => void;
};

/** A button for each page, under the text of a video tip. */
export function ViewTipSidePanel({ tip, design, pageIndex, hasQuestion, awaitsAnswer, changePage }: Props) {
  const t = useTranslation();
  // The const assertions keep the names as literal types, which the translation key below is built
  // from.
  const pages = hasQuestion ? (['content', 'question', 'finish'] as const) : (['content', 'finish'] as const);
  return (
    <View style={styles.card}>
      {(isVideoTip(tip) || !getTipType(tip)) && (
        <View style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {getTipTitle(tip)}
          </Text>
          <MarkdownRenderer design={design} text={getTipContent(tip)} fontSize={15} />
        </View>
      )}
      {pages.map((page, index) => {
        const isShown = index === pageIndex;
        // The button of the shown page is not disabled for being shown, so pressing it calls
        // changePage with the current index.
        return (
          <Touchable
            key={page}
            {...toggleState(isShown)}
            disabled={awaitsAnswer && page === 'finish'}
            onPress={() => changePage(index)}
            style={[styles.button, isShown && { backgroundColor: design.mainColor }]}
          >
            <Text style={[styles.label, isShown && { color: design.mainColorText }]}>
              {t(`global-user:tips.viewPanel.${page}`)}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The hidden overflow of the card trims the buttons to its rounded corners. It would also cut a
 * focus outline drawn outside a button, which the negative offset puts inside.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 4, backgroundColor: white, ...elevationStyles.lvl2 },
  texts: { gap: 12, padding: 20 },
  title: { fontSize: 18, lineHeight: 22, fontWeight: 'bold', color: bodyText },
  button: {
    minHeight: 50,
    justifyContent: 'center',
    paddingHorizontal: 20,
    backgroundColor: '#F9F9F9',
    outlineOffset: -4,
  },
  label: { fontSize: 16, color: '#9B9B9B' },
});
