/*
 * Shows the right sorting of a live question as one horizontal list of cards per side, followed by
 * the statistics of correct answers. The cards are taken once, in the order that goes with the
 * seed, then filtered by their `choice`, so each list keeps that order. The props go on whole to
 * the surrounding feedback and to the statistics.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import type { SwipeCard } from '#/models/quizz/question';
import { getShownCards, getSideLabel, SIDES } from '#/models/quizz/rules/swipeCards';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { ElevatedCard } from '../feedback/ElevatedCard';
import { JudgedFeedback } from '../feedback/JudgedFeedback';
import { CorrectAnswerStatistics } from '../live/CorrectAnswerStatistics';
import type { FeedbackProps } from '../questionProps';
import { CardSummary } from './CardSummary';

const CARD_SIZE = 115;

export function SwipeCardsLiveResults(props: FeedbackProps) {
  const { question } = props;
  const cards = getShownCards(question, props.randomSeed);

  // Focus by `tabIndex` lets a keyboard scroll a list whose scroll bar is hidden.
  return (
    <JudgedFeedback {...props} bodyStyle={styles.body}>
      {SIDES.map((side) => (
        <View key={side}>
          <Text style={styles.label}>{getSideLabel(question, side)}</Text>
          <FlatList
            horizontal
            tabIndex={0}
            showsHorizontalScrollIndicator={false}
            initialNumToRender={6}
            maxToRenderPerBatch={3}
            data={cards.filter(({ choice }) => choice === side)}
            keyExtractor={({ _id }, position) => _id ?? String(position)}
            renderItem={renderCard}
            contentContainerStyle={styles.cards}
          />
        </View>
      ))}
      <CorrectAnswerStatistics {...props} />
    </JudgedFeedback>
  );
}

/**
 * Declared outside the component, so the lists get the same function at each render. A name that
 * replaces a picture is cut after five lines, because the card's size is fixed.
 */
const renderCard = ({ item }: { item: SwipeCard }) => (
  <ElevatedCard elevation={3} style={styles.card}>
    <CardSummary card={item} size={CARD_SIZE}>
      <Text numberOfLines={5} style={styles.name}>
        {item.name}
      </Text>
    </CardSummary>
  </ElevatedCard>
);

const styles = StyleSheet.create({
  body: { paddingHorizontal: 5, paddingTop: 0, paddingBottom: 5 },
  label: { marginTop: 12, marginHorizontal: 13, fontWeight: 'bold', color: bodyText },
  cards: { gap: 12, paddingHorizontal: 12, paddingVertical: 11 },
  card: { width: CARD_SIZE, height: CARD_SIZE, justifyContent: 'center', padding: 5 },
  name: { textAlign: 'center', color: bodyText },
});
