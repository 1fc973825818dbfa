/*
 * Renders an information tip as one scrolling article, from the cover through the title band to
 * the Markdown text. Everything shown is read from the tip, and the design supplies the colours.
 * The visibility affects the text alone: it reaches the renderer as isActive.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import { alpha } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import { getTipContent, getTipCoverImageUrl, getTipTitle } from '#/models/tips/tipContent';
import { useAppSelector } from '#/store/hooks';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { white } from '#/views/components/theme/palette';
import { TitleBand } from '#/views/content/frame/TitleBand';
import { MarkdownRenderer } from '#/views/content/markdown/MarkdownRenderer';
import { TipCoverImageWithZoom } from './TipCoverImageWithZoom';

type Props = { tip: Tip; design: Design; isVisible?: boolean };

/**
 * Without isVisible the text counts as active, which suits a caller that has no pages to switch.
 */
export function InformationTipContent({ tip, design, isVisible = true }: Props) {
  const title = getTipTitle(tip);
  // A low screen gets a flatter cover: at a width of 400 it is 80 high with ratio 5, against 200
  // with ratio 2.
  const isLow = useAppSelector(isLowScreen);
  return (
    // The focus lets a keyboard scroll it.
    <ScrollView role="article" aria-label={title} tabIndex={0} style={styles.page}>
      <AspectRatioView ratio={isLow ? 5 : 2} style={[styles.cover, { backgroundColor: alpha(design.mainColor, 0.15) }]}>
        <TipCoverImageWithZoom imageUrl={getTipCoverImageUrl(tip)} style={StyleSheet.absoluteFill} />
      </AspectRatioView>
      <TitleBand title={title} color={design.mainColor} />
      <View style={styles.text}>
        <MarkdownRenderer design={design} text={getTipContent(tip)} isActive={isVisible} />
      </View>
    </ScrollView>
  );
}

/**
 * The picture fills the cover absolutely and lends it no size, so the cover needs its own width,
 * and its height follows from the ratio.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: white },
  cover: { width: '100%', overflow: 'hidden' },
  text: { padding: 15 },
});
