import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { getLiveSequence } from '#/models/sessions/live/liveSequence';
import type { RemoteCard } from '#/models/sessions/live/remote';
import { buildRemoteCards, getRemoteCardIndex } from '#/models/sessions/live/remote';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { WhiteFade } from '#/views/components/lists/WhiteFade';
import { PeekingCarousel } from '#/views/components/paging/PeekingCarousel';
import { white } from '#/views/components/theme/palette';
import { ITEM_HEIGHT, RemoteCardView } from './RemoteCardView';

type Props = { session: LessonSession; lesson: Lesson; design: Design };

const ROW_HEIGHT = ITEM_HEIGHT + 10;
const SLIDE_WIDTH = 250;

/** Of the carousel's cards, only so many to each side of the middle one are drawn. */
const DRAWN_AROUND = 8;

/** The presenter may look ahead in it: it returns to the current card when that changes. */
export function RemoteNavigateHorizontalCarousel({ listWidth, ...props }: Props & { listWidth: number }) {
  const { cards, current, renderCard } = useRemoteCards(props);
  const [browsed, setBrowsed] = useState({ from: current, index: Math.max(current, 0) });
  if (browsed.from !== current) setBrowsed({ from: current, index: Math.max(current, 0) });

  return (
    <View style={styles.strip}>
      <PeekingCarousel
        index={browsed.index}
        onIndexChange={(index) => setBrowsed({ from: current, index })}
        width={listWidth}
        slideWidth={SLIDE_WIDTH}
      >
        {cards.map((card, index) => (
          <View key={keyOf(card)} style={styles.slide}>
            {Math.abs(index - browsed.index) <= DRAWN_AROUND && renderCard(card, index)}
          </View>
        ))}
      </PeekingCarousel>
    </View>
  );
}

export function RemoteNavigateVerticalList(props: Props) {
  const { cards, current, renderCard } = useRemoteCards(props);
  const list = useRef<FlatList<RemoteCard>>(null);

  useEffect(() => {
    if (current >= 0) return runAfterInteractionsWithDelay(() => list.current?.scrollToIndex({ index: current }));
  }, [current]);

  return (
    <View style={styles.fill}>
      <FlatList
        ref={list}
        tabIndex={0}
        data={cards}
        keyExtractor={keyOf}
        getItemLayout={getItemLayout}
        initialNumToRender={4}
        maxToRenderPerBatch={4}
        windowSize={5}
        renderItem={({ item, index }) => <View style={styles.row}>{renderCard(item, index)}</View>}
        contentContainerStyle={styles.list}
      />
      <LinearGradient colors={[white, 'rgba(255, 255, 255, 0)']} style={styles.topFade} />
      <WhiteFade height={FADE_HEIGHT} />
    </View>
  );
}

function useRemoteCards({ session, lesson, design }: Props) {
  const sequence = getLiveSequence(session, lesson);
  return {
    cards: buildRemoteCards(session, sequence),
    current: getRemoteCardIndex(session, lesson),
    renderCard: (card: RemoteCard, index: number) => (
      <RemoteCardView {...{ card, index, design }} liveSession={session} nbrOfContents={sequence.length} />
    ),
  };
}

const keyOf = (card: RemoteCard) => card.data?._id ?? card.type;

const getItemLayout = (_: unknown, index: number) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index });

const FADE_HEIGHT = 20;

const styles = StyleSheet.create({
  strip: { height: 155, overflow: 'hidden' },
  slide: { width: SLIDE_WIDTH, height: 155, justifyContent: 'center', paddingHorizontal: 5 },
  fill: { flex: 1 },
  list: { paddingHorizontal: 24, paddingVertical: FADE_HEIGHT - 5 },
  row: { height: ROW_HEIGHT, justifyContent: 'center' },
  topFade: { position: 'absolute', top: 0, right: 0, left: 0, height: FADE_HEIGHT, pointerEvents: 'none' },
});
