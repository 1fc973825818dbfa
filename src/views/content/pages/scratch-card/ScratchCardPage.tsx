import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getFlashCardBackImage, getFlashCardBackText, getFlashCardFrontImage } from '#/models/chapters/chapterImages';
import { getNotionContent, getNotionFirstFlashCards } from '#/models/chapters/notions';
import { useLayout } from '#/views/components/hooks/useLayout';
import { CachedImage } from '#/views/components/images/CachedImage';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { bodyText, white } from '#/views/components/theme/palette';
import { NotionNameTitle } from '../../frame/NotionNameTitle';
import { MarkdownRenderer } from '../../markdown/MarkdownRenderer';
import type { PageProps } from '../../pageProps';
import { ScratchLayer } from './ScratchLayer';

const MAX_SIDE = 500;
const ROOM_BELOW = 8;

/** A text, and below it a card whose cover is scratched away. Nothing of that is recorded. */
export function ScratchCardPage({ notion, design, isActive }: PageProps<'isActive'>) {
  const t = useTranslation();
  const { onLayout, width, height } = useLayout();
  const [hasLoaded, setHasLoaded] = useState(false);
  const card = getNotionFirstFlashCards(notion);
  const backImage = getFlashCardBackImage(card);
  const scratchSize = Math.min(width, height - ROOM_BELOW, MAX_SIDE);

  return (
    // It scrolls only where the text leaves the card too little room.
    <ScrollView bounces={false} contentContainerStyle={styles.page}>
      <NotionNameTitle notion={notion} design={design} />
      <View style={styles.text}>
        <MarkdownRenderer design={design} text={getNotionContent(notion)} isActive={isActive} />
      </View>
      <View testID="scratch-area" style={styles.area} onLayout={onLayout}>
        {scratchSize > 0 && (
          <View style={[styles.card, elevationStyles.lvl3, { width: scratchSize, height: scratchSize }]}>
            {hasLoaded && !!backImage && <CachedImage url={backImage} style={StyleSheet.absoluteFill} />}
            {hasLoaded && !backImage && <Text style={styles.answer}>{getFlashCardBackText(card)}</Text>}
            <ScratchLayer
              side={scratchSize}
              brushSize={50}
              threshold={55}
              placeholderColor={white}
              answer={backImage ? t('global-user:accessibilityLabel.media.picture') : getFlashCardBackText(card)}
              imageUrl={getFlashCardFrontImage(card) ?? undefined}
              onImageLoadFinished={() => setHasLoaded(true)}
            />
          </View>
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  text: { paddingHorizontal: 16, paddingVertical: 12 },
  area: { flexGrow: 1, minHeight: 220, alignItems: 'center' },
  card: {
    position: 'absolute',
    justifyContent: 'center',
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: '#F0F0F0',
    backgroundColor: white,
  },
  answer: { padding: 16, fontSize: 15, lineHeight: 20, letterSpacing: -0.25, textAlign: 'center', color: bodyText },
});
