import { Platform, type TextStyle } from 'react-native';
import { isIE } from '#/platform/browser/isIE';
import { authoredText, darkGrey100, lightGrey100, pageBackground } from '#/views/components/theme/palette';

/** The look of each kind of node, by entry name. What an entry says of text also holds for the texts inside. */
export type MarkdownStyles = Readonly<Record<string, TextStyle | undefined>>;

const LINE_HEIGHT = 1.4;
const PARAGRAPH_MARGIN = 0.2777778;

/** The height of a paragraph of that many lines, with its margins. */
export const calculateNormalContentSize = ({ fontSize, nbrOfLines }: { fontSize: number; nbrOfLines: number }) =>
  LINE_HEIGHT * fontSize * nbrOfLines + PARAGRAPH_MARGIN * fontSize * 2;

/** Every measure follows from the size of the body text. */
export function createMarkdownStyles(fontSize: number, color: string): MarkdownStyles {
  const lineHeight = LINE_HEIGHT * fontSize;
  const letterSpacing = -fontSize / 120;
  const margin = PARAGRAPH_MARGIN * fontSize;
  const bullet = fontSize / 1.8;
  const markerColumn = 1.38 * fontSize;

  const body = { fontSize, letterSpacing, lineHeight } as const;
  const row = { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'flex-start' } as const;
  const heading = (scale: number, leading: number): TextStyle => ({
    fontSize: scale * fontSize,
    fontWeight: 'bold',
    lineHeight: leading * fontSize,
    letterSpacing: scale * letterSpacing,
    color,
    maxWidth: '100%',
  });
  const cell = {
    fontSize: 0.86 * fontSize,
    lineHeight: 1.2 * fontSize,
    paddingHorizontal: 2 * margin,
    paddingVertical: 1.6 * margin,
  };

  return {
    root: { maxWidth: '100%', minWidth: '100%', color: authoredText },
    paragraph: { ...body, width: '100%', maxWidth: '100%', marginTop: margin, marginBottom: margin },
    hardbreak: { width: '100%', height: 1 },
    hr: { width: '100%', height: 1, marginVertical: 3 * margin, backgroundColor: darkGrey100 },

    heading: { marginTop: 3 * margin, marginBottom: margin },
    heading1: heading(1.34, 1.56),
    heading2: heading(1.18, 1.46),
    heading3: heading(1.06, 1.4),
    heading4: heading(1, 1.4),
    heading5: heading(0.94, 1.3),
    heading6: heading(0.88, 1.3),

    strong: { ...body, fontWeight: 'bold', color, maxWidth: '100%' },
    em: { fontStyle: 'italic' },
    u: { color, fontSize, lineHeight, textDecorationLine: 'underline' },
    superScript: { fontSize, lineHeight },
    codeBlock: { ...body, maxWidth: '100%' },
    codeFrame: {
      fontFamily: Platform.select({ ios: 'Menlo', default: 'monospace' }),
      width: '100%',
      marginVertical: 2 * margin,
      padding: 2 * margin,
      borderRadius: 6,
      backgroundColor: lightGrey100,
    },

    list: { width: '100%' },
    listOrderedItem: { ...row, maxWidth: '100%' },
    listOrderedItemIcon: { ...body, marginTop: margin, minWidth: markerColumn, fontWeight: 'bold', color },
    unorderedListContainer: { ...row, maxWidth: '100%' },
    unorderedListItem: {
      overflow: 'hidden',
      width: bullet,
      height: bullet,
      minWidth: bullet,
      minHeight: bullet,
      marginTop: (lineHeight + 2 * margin - bullet) / 2,
      marginRight: markerColumn - bullet,
    },
    unorderedListItemDepth0: { borderRadius: bullet / 2, backgroundColor: color },
    unorderedListItemDepth1: { borderRadius: bullet / 2, borderWidth: 1, borderColor: color },
    unorderedListItemDepth2: { borderWidth: 1, borderColor: color, backgroundColor: color },
    unorderedListItemDepth3: { borderWidth: 1, borderColor: color },
    unorderedListItemTextContainer: {
      flexGrow: 1,
      flexShrink: 1,
      flexBasis: isIE() ? '100%' : 'auto',
      maxWidth: '100%',
    },

    table: { width: '100%', marginVertical: 2 * margin, borderWidth: 1, borderColor: darkGrey100, borderRadius: 6 },
    thead: { backgroundColor: pageBackground },
    tr: { flexDirection: 'row' },
    bodyRow: { borderTopWidth: 1, borderTopColor: darkGrey100 },
    th: { ...cell, fontWeight: 'bold' },
    td: cell,

    image: { width: '100%', marginVertical: margin, borderRadius: 6, overflow: 'hidden' },
    audioWrapper: { width: '100%', alignItems: 'center', marginTop: 2 * margin, marginBottom: 2 * margin },
  };
}

const TEXT_PROPERTY = /^(color$|font|letterSpacing$|lineHeight$|text|writingDirection$)/;

const pick = (style: TextStyle | undefined, ofText: boolean): TextStyle =>
  Object.fromEntries(Object.entries(style ?? {}).filter(([name]) => TEXT_PROPERTY.test(name) === ofText));

/** What an entry hands down to the texts inside its node. */
export const textPart = (style: TextStyle | undefined) => pick(style, true);

/** What of an entry a view can take. */
export const boxPart = (style: TextStyle | undefined) => pick(style, false);
