/*
 * Picks what stands for a card: its picture in a square of `size`, with the mobile variant as
 * thumbnail, or the caller's children.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { SwipeCard } from '#/models/quizz/question';
import { selectQuestionImage } from '#/models/quizz/rules/questionImages';
import { CachedImage } from '#/views/components/images/CachedImage';

/** A card in a feedback: its picture, or else `children`. */
export function CardSummary({ card, size, children }: { card: SwipeCard; size: number; children: ReactNode }) {
  const url = selectQuestionImage(card);
  // The children are returned bare, so `size` doesn't apply to them and the caller has to style
  // them.
  if (!url) return children;
  return (
    <CachedImage
      url={url}
      thumbnailUrl={selectQuestionImage(card, 'mobile')}
      resizeMode="contain"
      accessibilityLabel={card.name}
      style={[styles.picture, { width: size, height: size }]}
    />
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center', borderRadius: 5 } });
