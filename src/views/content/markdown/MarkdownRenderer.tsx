import { Fragment, memo, type ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import type { MarkdownNode, NodeKind } from '#/models/markdown/markdownNode';
import { parseMarkdown } from '#/models/markdown/parseMarkdown';
import { createMarkdownStyles, type MarkdownStyles, textPart } from './markdownStyles';
import { blockRules } from './rules/blockRules';
import { listRules } from './rules/listRules';
import { mediaRules } from './rules/mediaRules';
import { tableRules } from './rules/tableRules';
import { textRules } from './rules/textRules';
import type { RendererSettings, RenderRule, RenderRules } from './ruleTypes';

type Props = {
  design: Pick<Design, 'mainColor'>;
  text?: string | null;
  fontSize?: number;
  /** The sounds in the text fall silent when this turns false. */
  isActive?: boolean;
  disableLinks?: boolean;
  /** An entry given here replaces the default one of its name, whole. */
  style?: MarkdownStyles;
  selectable?: boolean;
  renderRules?: RenderRules;
  /** With `useEmbedItems` the reader can dismiss embedded lessons and tips. */
  rulesOptions?: { readonly useEmbedItems?: boolean };
};

/** What an author or a learner wrote, as native views in the organisation's colour. */
export const MarkdownRenderer = memo(function MarkdownRenderer({
  design: { mainColor },
  text,
  fontSize = 18,
  isActive = true,
  disableLinks = false,
  style,
  selectable = true,
  renderRules,
  rulesOptions,
}: Props) {
  const root = parseMarkdown(text ?? '');
  const styles = { ...createMarkdownStyles(fontSize, mainColor), ...style };
  const useEmbedItems = Boolean(rulesOptions?.useEmbedItems);
  return drawTree(root, renderRules, {
    styles,
    mainColor,
    fontSize,
    isActive,
    disableLinks,
    selectable,
    useEmbedItems,
  });
});

const RULES: Record<NodeKind, RenderRule> = { ...blockRules, ...textRules, ...listRules, ...tableRules, ...mediaRules };

/** The kinds whose style entry has another name. */
const ENTRIES: Partial<Record<NodeKind, string>> = { s: 'u', code_inline: 'superScript', code_block: 'codeBlock' };

const CELL_ALIGNMENTS: Record<string, TextStyle['textAlign']> = {
  'text-align:center': 'center',
  'text-align:right': 'right',
};

const MARKINGS: readonly NodeKind[] = ['strong', 's', 'code_inline'];

function drawTree(root: MarkdownNode, rules: RenderRules | undefined, settings: RendererSettings) {
  function draw(node: MarkdownNode, index: number, ancestors: MarkdownNode[], inherited: TextStyle): ReactNode {
    const textStyle = { ...inherited, ...textPart(settings.styles[ENTRIES[node.type] ?? node.type]) };
    const alignment = CELL_ALIGNMENTS[node.attributes.style ?? ''];
    if (alignment) textStyle.textAlign = alignment;
    // A marked word in a heading or a table is as large as its neighbours.
    if (MARKINGS.includes(node.type) && ancestors.some(({ type }) => /^(heading|table)/.test(type))) {
      textStyle.fontSize = inherited.fontSize;
      textStyle.lineHeight = inherited.lineHeight;
    }
    const children = node.children.map((child, place) => draw(child, place, [node, ...ancestors], textStyle));
    const rule = rules?.[node.type] ?? RULES[node.type];
    return <Fragment key={index}>{rule(node, children, { ...settings, ancestors, index, textStyle })}</Fragment>;
  }
  return draw(root, 0, [], { fontSize: settings.fontSize });
}
