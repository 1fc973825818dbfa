/*
 * Draws the face of one card, either its picture or its name, on a raised square. A picture is
 * tried only if the content type is `image` and an address is found. A failed load switches to the
 * name for as long as the component stays mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { SwipeCard as Card } from '#/models/quizz/question';
import { selectQuestionImage } from '#/models/quizz/rules/questionImages';
import { CachedImage } from '#/views/components/images/CachedImage';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { bodyText, pictureBackground, white } from '#/views/components/theme/palette';

type Props = { card: Card; size?: number; maxHeight?: number };

/** A card whose picture can't be loaded shows its name, so that it can still be sorted. */
export function SwipeCard({ card, size = 200, maxHeight }: Props) {
  const t = useTranslation();
  const [hasFailed, setHasFailed] = useState(false);
  // Kept between 190 and 280: 150 gives 190, 224 stays and 400 gives 280. Only the height is then
  // limited by `maxHeight`.
  const side = Math.min(Math.max(size, 190), 280);
  const url = card.contentType === 'image' ? selectQuestionImage(card) : undefined;

  // A failed picture stays in place if the card has no name, as there would be no text to show
  // instead.
  return (
    <View style={[styles.card, { width: side, height: side, maxHeight }]}>
      {url && !(hasFailed && card.name) ? (
        <CachedImage
          url={url}
          resizeMode="contain"
          accessibilityLabel={card.name || t('global-user:accessibilityLabel.media.picture')}
          onError={() => setHasFailed(true)}
          style={styles.picture}
        />
      ) : (
        <Text style={styles.name}>{card.name}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'center', borderRadius: 4, backgroundColor: white, ...elevationStyles.lvl3 },
  picture: { flex: 1, borderRadius: 4, backgroundColor: pictureBackground },
  name: { padding: 12, fontSize: 16, lineHeight: 21, letterSpacing: -0.25, textAlign: 'center', color: bodyText },
});
