import type StateInline from 'markdown-it/lib/rules_inline/state_inline.mjs';

/** Reads "[address](address)", as comments link what was typed: the signs of its label mark nothing. */
export function bareAddressRule(state: StateInline, silent: boolean): boolean {
  const link = /\[([^\s[\]]+)\]\(\1\)/y;
  link.lastIndex = state.pos;
  const [source, address] = link.exec(state.src) ?? [];
  if (!source || !address || !state.md.validateLink(address)) return false;

  if (!silent) {
    const open = state.push('link_open', 'a', 1);
    open.attrs = [['href', address]];
    state.push('text', '', 0).content = address;
    const close = state.push('link_close', 'a', -1);
    // Spares the label the typographer too.
    open.info = 'auto';
    close.info = 'auto';
  }
  state.pos += source.length;
  return true;
}
