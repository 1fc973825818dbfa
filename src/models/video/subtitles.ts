import { decode } from '#/models/helpers/decode';
import { memo } from '#/models/helpers/memo';

/** Milliseconds. A time that cannot be read is NaN, and its cue never shows. */
export type Cue = { readonly start: number; readonly end: number; readonly part: string };

/** The cues of a WebVTT text, in its order and without their markup. What is no cue is skipped. */
export const convertVttToJson = memo((text?: string): readonly Cue[] => {
  const cues: { start: number; end: number; part: string }[] = [];
  let open: (typeof cues)[number] | undefined;
  let earlierLines: string[] = [];
  let lines: string[] = [];

  for (const line of typeof text === 'string' ? text.split(/\r\n|\r|\n/) : []) {
    const words = decode(line.replace(/<[^>]*(>|$)/g, '')).trim();
    if (line.includes(ARROW)) {
      open = { ...readTiming(line), part: '' };
      cues.push(open);
      [earlierLines, lines] = [lines, []];
    } else if (line === '' && lines.length > 0) {
      open = undefined;
    } else if (open && words) {
      // Captions that roll up begin with the line before.
      if (earlierLines.includes(words) && lines.length === 0) lines.push('');
      else lines.push(words);
      open.part = lines.join(' ').trim();
    }
  }
  return cues.at(-1)?.part ? cues : cues.slice(0, -1);
});

export const getCueAt = (cues: readonly Cue[], time: number) =>
  cues.find(({ start, end }) => start <= time && time < end);

const ARROW = '-->';

function readTiming(line: string) {
  const [before = [], after = []] = line.split(ARROW).map((side) => side.trim().split(/\s+/));
  return { start: readTime(before.at(-1)), end: readTime(after[0]) };
}

/** Texts that were SubRip files before have a comma in their times. */
function readTime(stamp = '') {
  const [clock = '', fraction = ''] = stamp.split(/[.,]/);
  const seconds = clock.split(':').reduce((total, field) => total * 60 + Number.parseInt(field, 10), 0);
  return seconds * 1000 + (Number.parseInt(fraction, 10) || 0);
}
