/*
 * Shows one card that turns between two faces, and keeps the card registry informed about it. On
 * mounting, the card registers as not turned and hands over its `turn` function, which the deck's
 * button can then call from outside. A press on a face, the button over the legends and the
 * registry all run that same function, so each way of turning is announced and recorded alike.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getFlashCardBackImage, getFlashCardFrontImage } from '#/models/chapters/chapterImages';
import type { FlashCard as Card } from '#/models/chapters/pageContents';
import type { Design } from '#/models/design/design';
import type { Id } from '#/models/types';
import { announcer } from '#/platform/input/announcer';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';
import { ACCESSIBILITY_VALID_HEIGHT } from '#/views/components/theme/accessibility';
import { resetCardsNotion, setCardStatus, setToggleCards } from './cardRegistry';
import { describeFace } from './describeFace';
import { FlashCardFace } from './FlashCardFace';
import { FlipCard } from './FlipCard';

type Props = { notionId: Id; cardIdx: number; card: Card; design: Design; isActive?: boolean };

/** While it is shown, the registry can turn it, and knows whether it has ever been turned. */
export function FlashCard({ notionId, cardIdx, card, design, isActive }: Props) {
  const t = useTranslation();
  const [showsBack, setShowsBack] = useState(false);
  // The effect below depends on `turn`, so it has to keep its identity: a new function on each
  // render would run the effect again and mark a turned card as not turned.
  const turn = useStableCallback(() => {
    setShowsBack(!showsBack);
    // `showsBack` is still the value from before the turn, so when it is true the front is the
    // face coming up.
    announcer.announce(describeFace(t, showsBack ? card.frontContent : card.backContent));
    // Stays true when the card is turned back, as it records that a turn took place and not which
    // face is up.
    setCardStatus({ notionId, cardIdx, data: true });
  });

  useEffect(() => {
    setCardStatus({ notionId, cardIdx, data: false });
    setToggleCards({ notionId, cardIdx, data: turn });
    // The cleanup names the page and not the card. When the deck moves on, React runs the old
    // card's cleanup before the new card's effect, so the new entries survive.
    return () => resetCardsNotion(notionId);
  }, [notionId, cardIdx, turn]);

  const legendOf = (isFront: boolean) =>
    t(`global-user:lesson.chapter.flashCards.${isFront ? 'frontLegend' : 'backLegend'}`);
  // Both faces are built on each render, but at most one is active: with `showsBack` false,
  // `isFront !== showsBack` holds for the front, and with it true, for the back.
  const face = (isFront: boolean) => {
    const getImage = isFront ? getFlashCardFrontImage : getFlashCardBackImage;
    return (
      <FlashCardFace
        isFront={isFront}
        content={(isFront ? card.frontContent : card.backContent)?.text}
        image={getImage(card, 'site')}
        imageThumbnail={getImage(card, 'mobile')}
        design={design}
        isActive={Boolean(isActive) && isFront !== showsBack}
        legend={legendOf(isFront)}
        onPress={() => turn()}
      />
    );
  };

  return (
    <View style={styles.place}>
      <View style={styles.card}>
        <FlipCard showsBack={showsBack} front={face(true)} back={face(false)} style={StyleSheet.absoluteFill} />
        {/* Over the legends of both faces, so that it keeps the focus while the card turns. */}
        <Pressable role="button" aria-label={legendOf(!showsBack)} style={styles.button} onPress={() => turn()} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, width: '100%', alignItems: 'center', padding: 20, overflow: 'hidden' },
  card: { flex: 1, width: '100%', maxWidth: 450 },
  button: { position: 'absolute', zIndex: 2, right: 0, bottom: 0, left: 0, height: ACCESSIBILITY_VALID_HEIGHT },
});
