/*
 * Draws one line of feedback: a mark followed by the choice, as a picture or as its name. Without
 * a choice, the mark stands alone.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Choice } from '#/models/quizz/question';
import { Text } from '#/views/components/text/Text';
import { black } from '#/views/components/theme/palette';
import { AnswerMark } from '../feedback/AnswerMark';
import { ChoicePicture } from './items/ChoicePicture';

/**
 * For a picture the name is not written, so it goes to the image as its label for screen readers.
 */
type Props = { choice?: Choice; isNeutral?: boolean; isImage?: boolean; design: Design; style?: StyleProp<ViewStyle> };

/** A choice as a feedback shows it, behind its mark. */
export function MultipleFeedbackRow({ choice, isNeutral, isImage, design, style }: Props) {
  return (
    <View style={[styles.row, isImage && styles.centred, style]}>
      <AnswerMark isNeutral={isNeutral} design={design} />
      {choice && isImage && <ChoicePicture choice={choice} label={choice.name} style={styles.picture} />}
      {choice && !isImage && <Text style={styles.name}>{choice.name}</Text>}
    </View>
  );
}

/**
 * The name may shrink, so that a long one wraps beside the mark instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 8, paddingVertical: 4 },
  centred: { justifyContent: 'center' },
  picture: { width: 100, height: 100 },
  name: { flexShrink: 1, fontSize: 15, lineHeight: 21, color: black },
});
