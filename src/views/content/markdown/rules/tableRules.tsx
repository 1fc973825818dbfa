import { ScrollView, View } from 'react-native';
import { getPlainText, type MarkdownNode } from '#/models/markdown/markdownNode';
import { boxPart } from '../markdownStyles';
import type { RenderRule, RenderRules } from '../ruleTypes';

const rowGroup: RenderRule = ({ type }, children, { styles }) => (
  <View role="rowgroup" style={boxPart(styles[type])}>
    {children}
  </View>
);

const cell: RenderRule = ({ type }, children, { ancestors, index, styles, fontSize }) => {
  const { least, share } = measureColumns(ancestors[2])[index] ?? NARROWEST;
  const width = { flexGrow: share, flexBasis: least * fontSize, flexShrink: 0 };
  return (
    <View role={type === 'th' ? 'columnheader' : 'cell'} style={[width, boxPart(styles[type])]}>
      {children}
    </View>
  );
};

/** A table fills the width, and scrolls sideways rather than break a word. */
export const tableRules = {
  table: (node, children, { styles, fontSize }) => {
    const minWidth = measureColumns(node).reduce((sum, { least }) => sum + least * fontSize, 0);
    return (
      <View style={[{ overflow: 'hidden' }, boxPart(styles.table)]}>
        <ScrollView horizontal nestedScrollEnabled tabIndex={0} contentContainerStyle={{ width: '100%', minWidth }}>
          <View role="table" style={{ width: '100%' }}>
            {children}
          </View>
        </ScrollView>
      </View>
    );
  },
  thead: rowGroup,
  tbody: rowGroup,
  tr: (_node, children, { ancestors, styles }) => (
    <View role="row" style={[boxPart(styles.tr), ancestors[0]?.type === 'tbody' && boxPart(styles.bodyRow)]}>
      {children}
    </View>
  ),
  th: cell,
  td: cell,
} satisfies RenderRules;

type Column = {
  /** In font sizes: room for the longest word, and for a few words of a sentence. */
  readonly least: number;
  /** Its share of the width that is left over. */
  readonly share: number;
};

const NARROWEST: Column = { least: 3, share: 1 };
const CHARACTER_WIDTH = 0.5;
const CELL_PADDING = 1.4;

const measured = new WeakMap<MarkdownNode, readonly Column[]>();

/** Rows are laid out one by one, so their cells line up only if each is told its column's width. */
function measureColumns(table: MarkdownNode | undefined): readonly Column[] {
  if (!table) return [];
  const known = measured.get(table);
  if (known) return known;

  const columns: Column[] = [];
  for (const row of table.children.flatMap((group) => group.children)) {
    row.children.map(getPlainText).forEach((text, index) => {
      const { least, share } = columns[index] ?? NARROWEST;
      const longestWord = text.split(/\s/).reduce((longest, word) => Math.max(longest, word.length), 0);
      const characters = Math.min(Math.max(longestWord, Math.min(text.length / 4, 14)), 24);
      columns[index] = {
        least: Math.max(least, characters * CHARACTER_WIDTH + CELL_PADDING),
        share: Math.max(share, Math.min(text.length, 60)),
      };
    });
  }
  measured.set(table, columns);
  return columns;
}
