/*
 * Splits the question's cards into one column for each side and hands them to the shared judged
 * feedback as its body. A card goes where its own `choice` says, so one whose `choice` matches no
 * side appears in no column.
 */
import { StyleSheet, View } from 'react-native';
import { getShownCards, getSideLabel, SIDES } from '#/models/quizz/rules/swipeCards';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { JudgedFeedback } from '../feedback/JudgedFeedback';
import type { FeedbackProps } from '../questionProps';
import { CardSummary } from './CardSummary';

/** The right sorting, whatever the learner's was. */
export function SwipeCardsFeedback(props: FeedbackProps) {
  const { question } = props;
  // All the props go on to JudgedFeedback; only `question` is read for the columns. A card without
  // a picture is listed as its name after a dash, and its position in the column replaces a
  // missing `_id` as the key.
  return (
    <JudgedFeedback {...props}>
      <View style={styles.columns}>
        {SIDES.map((side) => (
          <View key={side} role="group" aria-label={getSideLabel(question, side)} style={styles.column}>
            <Text style={styles.label}>{getSideLabel(question, side)}</Text>
            {getShownCards(question)
              .filter(({ choice }) => choice === side)
              .map((card, position) => (
                <CardSummary key={card._id ?? position} card={card} size={100}>
                  <Text style={styles.name}>{`- ${card.name ?? ''}`}</Text>
                </CardSummary>
              ))}
          </View>
        ))}
      </View>
    </JudgedFeedback>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 5 },
  column: { flex: 1, gap: 4 },
  label: { marginBottom: 6, fontWeight: 'bold', textAlign: 'center', color: bodyText },
  name: { padding: 5, lineHeight: 20, color: bodyText },
});
