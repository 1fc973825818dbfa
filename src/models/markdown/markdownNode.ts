type HeadingKind = `heading${1 | 2 | 3 | 4 | 5 | 6}`;

export type NodeKind =
  | 'root'
  | HeadingKind
  | 'paragraph'
  | 'blockquote'
  | 'bullet_list'
  | 'ordered_list'
  | 'list_item'
  | 'code_block'
  | 'hr'
  | 'table'
  | 'thead'
  | 'tbody'
  | 'tr'
  | 'th'
  | 'td'
  /** An embed line. */
  | 'video'
  | 'image'
  | 'hardbreak'
  /** A run of the kinds below, which flow together as lines of text. Nothing else is ever inside it. */
  | 'textgroup'
  | 'text'
  | 'span'
  | 'strong'
  | 'em'
  | 's'
  | 'code_inline'
  | 'link';

export type MarkdownNode = {
  readonly type: NodeKind;
  /** The characters of a text or of code, an image's alternative text, an embed line's source. */
  readonly content: string;
  /** `href` of a link, `src` of an image, `start` of a list, `style` of a cell, `serviceName` and `videoID` of an embed. */
  readonly attributes: Readonly<Record<string, string>>;
  readonly children: readonly MarkdownNode[];
};

export const getPlainText = (node: MarkdownNode): string =>
  node.type === 'hardbreak' ? ' ' : node.content + node.children.map(getPlainText).join('');
