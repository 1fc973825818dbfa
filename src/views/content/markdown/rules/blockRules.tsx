import { View } from 'react-native';
import { Text } from '#/views/components/text/Text';
import { MarkdownBlockquote } from '../MarkdownBlockquote';
import { boxPart, textPart } from '../markdownStyles';
import type { RenderRule, RenderRules } from '../ruleTypes';

const box: RenderRule = ({ type }, children, { styles }) => <View style={boxPart(styles[type])}>{children}</View>;

const heading: RenderRule = ({ type }, children, { styles, index }) => (
  <View
    accessible
    role="heading"
    // The page's own title is the first level.
    {...{ 'aria-level': Math.min(Number(type.at(-1)) + 1, 6) }}
    style={[boxPart(styles.heading), index === 0 && { marginTop: 0 }, boxPart(styles[type])]}
  >
    {children}
  </View>
);

export const blockRules = {
  root: box,
  paragraph: box,
  hardbreak: box,
  hr: box,
  heading1: heading,
  heading2: heading,
  heading3: heading,
  heading4: heading,
  heading5: heading,
  heading6: heading,
  blockquote: (_node, children) => <MarkdownBlockquote>{children}</MarkdownBlockquote>,
  code_block: ({ content }, _children, { styles, textStyle, selectable }) => (
    <View style={boxPart(styles.codeFrame)}>
      <Text selectable={selectable} style={[textPart(styles.codeFrame), textStyle, styles.codeBlock]}>
        {content}
      </Text>
    </View>
  ),
} satisfies RenderRules;
