import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import type { MarkdownNode, NodeKind } from '#/models/markdown/markdownNode';
import type { MarkdownStyles } from './markdownStyles';

/** Draws one node, whose children have been drawn already. It needs no key, and may not call hooks. */
export type RenderRule = (node: MarkdownNode, children: ReactNode[], context: RuleContext) => ReactNode;

export type RenderRules = Readonly<Partial<Record<NodeKind, RenderRule>>>;

type RuleContext = RendererSettings & {
  /** The parent first, the root last. */
  readonly ancestors: readonly MarkdownNode[];
  /** The node's place among its siblings. */
  readonly index: number;
  /** What the entries of the ancestors, and the node's own, say of text. */
  readonly textStyle: TextStyle;
};

export type RendererSettings = {
  readonly styles: MarkdownStyles;
  readonly mainColor: string;
  readonly fontSize: number;
  readonly isActive: boolean;
  readonly disableLinks: boolean;
  readonly selectable: boolean;
  readonly useEmbedItems: boolean;
};
