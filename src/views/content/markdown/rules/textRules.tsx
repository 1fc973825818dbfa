/*
 * Turns the inline nodes of a markdown tree into `Text` elements and links. The marks share one
 * renderer, because what sets them apart arrives ready in the `textStyle` of the context.
 */
import { getPlainText } from '#/models/markdown/markdownNode';
import { Text } from '#/views/components/text/Text';
import { MarkdownLink } from '../MarkdownLink';
import type { RenderRule, RenderRules } from '../ruleTypes';

const span: RenderRule = (_node, children, { textStyle, selectable }) => (
  <Text selectable={selectable} style={textStyle}>
    {children}
  </Text>
);

export const textRules = {
  span,
  strong: span,
  em: span,
  s: span,
  textgroup: (_node, children, { styles, textStyle, selectable }) => (
    // Only the outermost text can align its lines.
    <Text selectable={selectable} style={[{ textAlign: styles.text?.textAlign }, textStyle, styles.textGroup]}>
      {children}
    </Text>
  ),
  text: ({ content }, _children, { styles, textStyle, selectable }) => (
    <Text selectable={selectable} style={[textStyle, styles.text]}>
      {content}
    </Text>
  ),
  // The code sits in the node's `content` and not in its children, so it is handed to `span` as
  // the only child.
  code_inline: (node, _children, context) => span(node, [node.content], context),
  link: (node, _children, { mainColor, fontSize, disableLinks }) => {
    const { href = '' } = node.attributes;
    // The label is flattened to plain text, so marks inside a link are lost. A link without text
    // shows its address.
    return (
      <MarkdownLink href={href} color={mainColor} fontSize={fontSize} disabled={disableLinks} disableBold>
        {getPlainText(node) || href}
      </MarkdownLink>
    );
  },
} satisfies RenderRules;
