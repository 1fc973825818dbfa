import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { divider } from '../theme/palette';

type Props = {
  /** The texts. */
  children: ReactNode;
  /** One node, at the end of the row. */
  marks: ReactNode;
  isUnderlined?: boolean;
};

/**
 * What stands beside a row's picture. Where the marks would crowd the texts, as within a comment on a phone, they wrap
 * out of sight.
 */
export function RowBody({ children, marks, isUnderlined }: Props) {
  return (
    <View style={styles.body}>
      <View style={[styles.texts, isUnderlined && styles.underlined]}>{children}</View>
      {marks}
    </View>
  );
}

/** Room for a word. A flex basis or a percentage in its place would wrap at other widths on phones than in browsers. */
const MIN_WIDTH = 70;

const styles = StyleSheet.create({
  body: {
    flex: 1,
    minWidth: MIN_WIDTH,
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    overflow: 'hidden',
  },
  texts: { flex: 1, minWidth: MIN_WIDTH, height: '100%', justifyContent: 'center', gap: 4 },
  underlined: { borderBottomWidth: 1, borderColor: divider },
});
