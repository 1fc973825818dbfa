/*
 * Draws the mark that stands beside a choice: a target icon in the design's main colour, or a
 * white check on a disc in the right-answer colour. Both take the same 25-point square, so lines
 * of text stay aligned whichever is shown.
 */
import Check from 'lucide-react-native/icons/check';
import CircleDot from 'lucide-react-native/icons/circle-dot';
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { lineIcon } from '#/views/components/icons/icon';
import { white } from '#/views/components/theme/palette';
import { RIGHT_ANSWER_COLOR } from './verdicts';

const CheckIcon = lineIcon(Check, { strokeWidth: 3.5 });
const NeutralIcon = lineIcon(CircleDot);

/** Stands before a right choice or, where none is right, before the learner's own. */
export function AnswerMark({ isNeutral, design }: { isNeutral?: boolean; design: Design }) {
  if (isNeutral) return <NeutralIcon fill={design.mainColor} style={styles.mark} />;
  return (
    <View style={[styles.mark, styles.disc]}>
      <CheckIcon fill={white} style={styles.check} />
    </View>
  );
}

/**
 * The radius of 13 is just over half of 25, which makes the disc a full circle.
 */
const styles = StyleSheet.create({
  mark: { width: 25, height: 25 },
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 13, backgroundColor: RIGHT_ANSWER_COLOR },
  check: { width: 15, height: 15 },
});
