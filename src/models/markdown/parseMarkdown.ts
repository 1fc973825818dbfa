import MarkdownIt from 'markdown-it';
import type Token from 'markdown-it/lib/token.mjs';
import { bareAddressRule } from './bareAddress';
import { embedLineRule } from './embedLines';
import { getPlainText, type MarkdownNode, type NodeKind } from './markdownNode';

const parser = new MarkdownIt({ html: false, typographer: true });
parser.block.ruler.before('fence', 'video', embedLineRule);
parser.inline.ruler.before('link', 'bareAddress', bareAddressRule);
// Offline copies are filed under the address as its author wrote it.
parser.normalizeLink = (address) => address;

/** The tree of a text. HTML in it stays text. */
export const parseMarkdown = (text: string): MarkdownNode =>
  node('root', { children: toTree(parser.parse(text, { tableCellBudget: MAX_FILLED_CELLS })) });

/** A short text can ask for a table of 600 by 600. Once so many empty cells have been added, its rows stay text. */
const MAX_FILLED_CELLS = 2000;

/** Of blocks, and again of the markings in a line. What is nested deeper keeps its words, and loses its look. */
const MAX_DEPTH = 24;

const KINDS: Readonly<Record<string, NodeKind>> = {
  h1: 'heading1',
  h2: 'heading2',
  h3: 'heading3',
  h4: 'heading4',
  h5: 'heading5',
  h6: 'heading6',
  p: 'paragraph',
  blockquote: 'blockquote',
  ul: 'bullet_list',
  ol: 'ordered_list',
  li: 'list_item',
  table: 'table',
  thead: 'thead',
  tbody: 'tbody',
  tr: 'tr',
  th: 'th',
  td: 'td',
  strong: 'strong',
  em: 'em',
  s: 's',
  a: 'link',
};

const node = (type: NodeKind, fields?: Partial<MarkdownNode>): MarkdownNode => ({
  type,
  content: '',
  attributes: {},
  children: [],
  ...fields,
});

const attributesOf = (token: Token) => Object.fromEntries(token.attrs ?? []);

function toTree(tokens: readonly Token[]): MarkdownNode[] {
  const top: MarkdownNode[] = [];
  const open: MarkdownNode[][] = [];
  for (const token of tokens) {
    const siblings = open.at(-1) ?? top;
    if (token.nesting === 0) for (const leaf of toLeaves(token)) siblings.push(leaf);
    else if (token.nesting === -1) open.pop();
    else if (open.length >= MAX_DEPTH) open.push(siblings);
    else {
      const children: MarkdownNode[] = [];
      siblings.push(node(KINDS[token.tag] ?? 'span', { attributes: attributesOf(token), children }));
      open.push(children);
    }
  }
  return top;
}

function toLeaves(token: Token): MarkdownNode[] {
  const { type, content } = token;
  switch (type) {
    case 'inline':
      return groupTexts(toTree(token.children ?? []), node('textgroup'));
    case 'image': {
      const alt = toTree(token.children ?? []).map(getPlainText);
      return [node('image', { content: alt.join(''), attributes: attributesOf(token) })];
    }
    case 'fence':
    case 'code_block':
      return [node('code_block', { content: content.replace(/\n$/, '') })];
    case 'softbreak':
      return [node('text', { content: '\n' })];
    case 'video':
    case 'code_inline':
    case 'hardbreak':
    case 'hr':
      return [node(type, { content, attributes: attributesOf(token) })];
    default:
      return content ? [node('text', { content })] : [];
  }
}

/** Drawn as views, which a native text cannot lay out inside itself. */
const breaksText = ({ type }: MarkdownNode) => type === 'image' || type === 'hardbreak';

/** Puts each run of text into a copy of `wrapper`, and leaves what breaks a text between the copies. */
function groupTexts(nodes: readonly MarkdownNode[], wrapper: MarkdownNode): MarkdownNode[] {
  const grouped: MarkdownNode[] = [];
  let run: MarkdownNode[] = [];
  const endRun = () => {
    const children = wrapper.type === 'textgroup' ? trimRun(run) : run;
    if (children.length > 0) grouped.push({ ...wrapper, children });
    run = [];
  };

  for (const piece of nodes.flatMap(liftBreaks)) {
    if (breaksText(piece)) {
      endRun();
      grouped.push(piece);
    } else run.push(piece);
  }
  endRun();
  return grouped;
}

function liftBreaks(inline: MarkdownNode): MarkdownNode[] {
  if (inline.children.length === 0) return [inline];
  // A link stays in one piece, after its pictures: their alternative texts become its label.
  if (inline.type === 'link') return [...inline.children.filter(({ type }) => type === 'image'), inline];
  return groupTexts(inline.children, inline);
}

/** The line ends around a picture would show as empty lines. */
function trimRun(run: readonly MarkdownNode[]) {
  const shows = run.map(({ type, content }) => type !== 'text' || content.trim() !== '');
  return run.slice(Math.max(shows.indexOf(true), 0), shows.lastIndexOf(true) + 1);
}
