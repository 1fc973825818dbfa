/*
 * Draws one side of a flashcard: an optional picture and markdown text in a scrolling area, with a
 * fade and a legend below. The nested layers of the scrolling area grow, so short content still
 * fills the card and takes presses over its whole height, while long content scrolls. The face
 * holds no state of its own and passes presses to its parent.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { CachedImage } from '#/views/components/images/CachedImage';
import { WhiteFade } from '#/views/components/lists/WhiteFade';
import { Text } from '#/views/components/text/Text';
import { ACCESSIBILITY_VALID_HEIGHT } from '#/views/components/theme/accessibility';
import { elevationStyles } from '#/views/components/theme/elevation';
import { pictureBackground, white } from '#/views/components/theme/palette';
import { MarkdownRenderer } from '../../markdown/MarkdownRenderer';

type Props = {
  isFront: boolean;
  /** Markdown. */
  content?: string;
  /**
   * Without a picture, be it null, undefined or an empty string, the text is centred from top to
   * bottom.
   */
  image?: string | null;
  /**
   * Used only together with `image`; alone it shows nothing.
   */
  imageThumbnail?: string | null;
  /**
   * Hidden from screen readers, because the button that `FlashCard` lays over it has the same
   * words as its label.
   */
  legend: string;
  design: Design;
  /**
   * `FlashCard` sets this for the side in view only, and the markdown renderer receives it.
   */
  isActive: boolean;
  onPress: () => void;
};

export function FlashCardFace({ isFront, content, image, imageThumbnail, legend, design, isActive, onPress }: Props) {
  return (
    <View style={[styles.card, elevationStyles.lvl5]}>
      <ScrollView tabIndex={0} bounces={false} contentContainerStyle={styles.filled}>
        {/* No button, as it may hold links: only a larger target than the card's own. */}
        <Pressable accessible={false} tabIndex={-1} style={styles.filled} onPress={onPress}>
          {!!image && (
            <AspectRatioView ratio={2} style={styles.picture}>
              <CachedImage url={image} thumbnailUrl={imageThumbnail} style={StyleSheet.absoluteFill} />
            </AspectRatioView>
          )}
          <View style={[styles.filled, styles.text, !image && styles.centred]}>
            <MarkdownRenderer design={design} text={content} fontSize={isFront ? 18 : 14} isActive={isActive} />
          </View>
        </Pressable>
      </ScrollView>
      <View>
        <WhiteFade height={20} />
      </View>
      <View style={styles.legend}>
        <Text aria-hidden style={[styles.legendText, { color: design.mainColor }]}>
          {legend}
        </Text>
      </View>
    </View>
  );
}

/**
 * The legend has the same height as the button in `FlashCard`, which lies exactly over it, so the
 * two must change together. The picture rounds its own top corners, because the card doesn't clip
 * what it holds.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 5, backgroundColor: white },
  filled: { flexGrow: 1 },
  centred: { justifyContent: 'center' },
  picture: {
    width: '100%',
    overflow: 'hidden',
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
    backgroundColor: pictureBackground,
  },
  text: { padding: 12 },
  legend: { height: ACCESSIBILITY_VALID_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  legendText: { fontSize: 12 },
});
