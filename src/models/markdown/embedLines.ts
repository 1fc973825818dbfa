import type { RuleBlock } from 'markdown-it/lib/parser_block.mjs';

export const SERVICES = { KELVORA_CAPSULE: 'kelvora-capsule', KELVORA_TIPS: 'kelvora-tips' } as const;

const KNOWN_SERVICES: readonly string[] = [...Object.values(SERVICES), 'youtube', 'vimeo', 'vine', 'prezi'];
const EMBED_LINE = /^@\[([^\]]+)\]\(([^)]+)\)$/;

/** The parser's rule for "@[service](identifier)", alone between blank lines. */
export const embedLineRule: RuleBlock = (state, line, endLine, isSilent) => {
  const isBlank = (other: number) => other < 0 || other >= endLine || state.isEmpty(other);
  if (!isBlank(line - 1) || !isBlank(line + 1)) return false;

  const source = state.getLines(line, line + 1, state.blkIndent, false).trim();
  const [, service = '', reference = ''] = EMBED_LINE.exec(source) ?? [];
  const serviceName = service.trim().toLowerCase();
  if (!KNOWN_SERVICES.includes(serviceName)) return false;
  if (isSilent) return true;

  const token = state.push('video', '', 0);
  token.content = source;
  token.attrSet('serviceName', serviceName);
  token.attrSet('videoID', reference.trim());
  state.line = line + 1;
  return true;
};
