/*
 * Walks through the flashcards of a page with the index of the current card as its only state.
 * Whether that card has been turned, and the function that turns it, are in the registry, where
 * the mounted `FlashCard` puts them under the page's id and the card's index. The button reads
 * both to decide between turning, moving on and reporting the end.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getNotionFlashCards } from '#/models/chapters/notions';
import { announcer } from '#/platform/input/announcer';
import { Button } from '#/views/components/buttons/Button';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { NotionNameTitle } from '../../frame/NotionNameTitle';
import type { PageProps } from '../../pageProps';
import { getCardStatus, getToggleCards } from './cardRegistry';
import { describeFace } from './describeFace';
import { FlashCard } from './FlashCard';

/** A deck, one card at a time. Its button turns a card that the learner has not turned, before it goes on. */
export function FlashCardsPage({ notion, design, isActive, onEnd }: PageProps<'isActive' | 'onEnd'>) {
  const t = useTranslation();
  const [flashCardIdx, setFlashCardIdx] = useState(0);
  const flashCards = getNotionFlashCards(notion) ?? [];
  const card = flashCards[flashCardIdx];
  // A page without flashcards renders nothing. The hooks stand above this return, as React needs
  // the same hooks in every render.
  if (!card) return null;

  const isLast = flashCardIdx >= flashCards.length - 1;
  // With two unturned cards, the first press turns card 0, the second shows card 1, the third
  // turns it and the fourth calls `onEnd`. A card turned by hand saves a press.
  const advance = () => {
    const turn = getToggleCards(notion._id, flashCardIdx);
    if (turn && !getCardStatus(notion._id, flashCardIdx)) turn();
    else if (isLast) onEnd?.();
    else {
      // The index is also the `key` of `FlashCard`, so the next card is mounted anew and starts on
      // its front.
      setFlashCardIdx(flashCardIdx + 1);
      // `flashCardIdx` keeps its old value within this call, so the card to announce is again at +
      // 1.
      announcer.announce(describeFace(t, flashCards[flashCardIdx + 1]?.frontContent));
    }
  };

  return (
    <View style={styles.page}>
      <NotionNameTitle notion={notion} design={design} />
      <FlashCard
        key={flashCardIdx}
        notionId={notion._id}
        cardIdx={flashCardIdx}
        card={card}
        design={design}
        isActive={isActive}
      />
      {flashCards.length > 1 && (
        <>
          <FlashCardCounter flashCardIdx={flashCardIdx} flashCards={flashCards} />
          <Button
            label={t(`global-user:lesson.chapter.flashCards.button.${isLast ? 'next' : 'nextCard'}`)}
            bgColor={design.mainColor}
            textColor={design.mainColorText}
            outerStyle={styles.band}
            customStyle={styles.button}
            onPress={advance}
          />
        </>
      )}
    </View>
  );
}

/**
 * Counts from 1 for the reader: index 0 of 5 cards gives `1 / 5`.
 */
const FlashCardCounter = ({ flashCardIdx, flashCards }: { flashCardIdx: number; flashCards: readonly unknown[] }) => (
  <Text aria-live="polite" style={styles.counter}>{`${flashCardIdx + 1} / ${flashCards.length}`}</Text>
);

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', alignItems: 'center' },
  counter: { padding: 10, textAlign: 'center', color: bodyText },
  band: { width: '100%', maxWidth: 490, paddingHorizontal: 20 },
  button: { width: '100%' },
});
