/*
 * Holds tips as plain data, each under a short key, with its author, its age in days and its
 * content. Plain articles go through one helper, while questions, videos and the podcast are
 * written out because they need fields of their own. The entries run from the youngest, at 13
 * days, to the oldest, at 38. `satisfies` checks each entry against the seed type and still keeps
 * the exact keys, so a mistyped key is an error where the object is used. An id made with `seedId`
 * has to be given the same text here as where the record itself is seeded.
 */
import type { Tip, TipNotion } from '#/models/tips/tip';
import { seedId } from '../kit/ids';
import { type CategoryKey, categoryIdOf } from './categories';
import type { Person } from './users';

/**
 * What an entry must say and what it may add. `by`, `days` and `notion` are required, the last one
 * even though `Partial<Tip>` makes it optional, because an intersection keeps the stricter side.
 * `by` is the key of a person, not an id, and `days` may be a fraction. In a video, the positions
 * of a timeline part count inside its clip, while those of an overlay count along the whole
 * timeline. In `bulb` the parts last 4000, 2000 and 5000, so the overlay on the pause runs from
 * 4000 to 6000 and the last one ends at 11,000.
 */
export type TipSeed = { by: Person; days: number; notion: TipNotion } & Partial<Tip>;

/**
 * Builds a tip of text with at most one drawing. `cover` is a path below `/media` without its
 * extension: 'lessons/light' becomes '/media/lessons/light.svg'. An empty string gives an empty
 * list of icons, as in `summary`, and not an icon with a broken address. The category is checked
 * by its type, but `cover`, `name` and `content` are three strings in a row, so the compiler does
 * not notice when two of them are swapped. No `tipsType` is set, so an entry that needs one, or a
 * quiz, has to be written out instead. The content is Markdown, where a list needs the blank line
 * before it.
 */
const article = (by: Person, days: number, category: CategoryKey, cover: string, name: string, content: string) => ({
  by,
  days,
  _categoryIds: [categoryIdOf(category)],
  notion: { name, content, icons: cover ? [{ type: 'original', url: `/media/${cover}.svg` }] : [] },
});

/** Tips of the other types, and enough about customers to overflow their row. */
export const OLDER_TIPS = {
  // The server has not made one video of it: it plays as a timeline of two clips, with a pause between them.
  bulb: {
    by: 'omar',
    days: 13,
    tipsType: 'tips',
    _categoryIds: [categoryIdOf('products')],
    notion: {
      type: 'video',
      name: 'Change a bulb at the counter',
      content: 'Do it in front of the customer: next time they will dare to do it at home.',
      video: [
        {
          coverImageUrl: '/media/tips/bulb.webp',
          videoMetaData: {
            assets: [
              { cid: 'unplug', type: 'video-generic', url: '/media/tips/unplug.webm', duration: 6000 },
              { cid: 'screw', type: 'video-generic', url: '/media/tips/bulb.webm', duration: 6000 },
            ],
            timeline: [
              { cid: 'unplugging', assetId: 'unplug', startPos: 0, endPos: 4000, duration: 4000 },
              { cid: 'cooling', assetId: 'unplug', startPos: 4000, endPos: 4000, duration: 2000 },
              { cid: 'screwing', assetId: 'screw', startPos: 0, endPos: 5000, duration: 5000 },
            ],
            overlays: [
              {
                cid: 'first',
                startPos: 0,
                endPos: 3500,
                content: { value: 'Unplug it first', layoutModel: 'simple-top' },
              },
              {
                cid: 'wait',
                linkedTimelinePart: 'cooling',
                startPos: 4000,
                endPos: 6000,
                content: { value: 'Let the old bulb cool', layoutModel: 'full-shadow' },
              },
              {
                cid: 'last',
                startPos: 6500,
                endPos: 11_000,
                content: { value: 'Stop as soon as it resists', layoutModel: 'gradient-bottom' },
              },
            ],
          },
        },
      ],
    },
  },
  latecomer: {
    by: 'lea',
    days: 14,
    tipsType: 'question',
    _selectedDiscussionId: seedId('discussion:priya'),
    _categoryIds: [categoryIdOf('complaints')],
    notion: {
      name: 'How do you announce a second delay to the same customer?',
      content: 'A hotel has been waiting for forty lamps since March, and the warehouse has just moved the date again.',
    },
  },
  shade: {
    by: 'tomas',
    days: 16,
    tipsType: 'tips',
    videoGenerationStatus: 'generated',
    _categoryIds: [categoryIdOf('products')],
    notion: {
      type: 'video',
      name: 'A new shade, without a tool',
      content: 'One ring holds it, and any shade made since 1962 fits.',
      video: [
        {
          value: '/media/tips/shade.webm',
          coverImageUrl: '/media/tips/shade.webp',
          videoMetaData: {
            duration: 20_000,
            overlays: [
              {
                cid: 'ring',
                startPos: 500,
                endPos: 6000,
                content: { value: 'By hand only', layoutModel: 'simple-top' },
              },
            ],
          },
        },
      ],
      quizz: {
        questions: [
          {
            _id: seedId('tip-question:shade'),
            type: 'truefalse',
            title: 'A shade of today fits a lamp of 1975.',
            choices: [
              { value: 0, label: 'True', good: true },
              { value: 1, label: 'False' },
            ],
            explanation: 'The ring has not changed since 1962.',
          },
        ],
      },
    },
  },
  hold: {
    by: 'chloe',
    days: 17,
    tipsType: 'podcast',
    _categoryIds: [categoryIdOf('listening')],
    notion: {
      type: 'podcast',
      name: 'Say how long, then put them on hold',
      content:
        'A minute to listen to on the way to the shop. The caller who knows how long it takes stays on the line.',
      icons: [{ type: 'original', url: '/media/lessons/helpDesk.svg' }],
      video: [{ value: '/media/podcasts/please-hold.mp3' }],
    },
  },
  callback: article(
    'priya',
    18,
    'complaints',
    'lessons/helpDesk',
    'Call back even when you have no news',
    'You said Thursday, so call on Thursday. "I have nothing yet, and I have not forgotten you" takes a minute, and ' +
      'saves the angry call on Friday.',
  ),
  room: article(
    'ines',
    21,
    'selling',
    'lessons/light',
    'Ask about the room, not the lamp',
    'Few people know which lamp they want. All of them know:\n\n- what they do in that room,\n- at what hour,\n- and ' +
      'what bothers them today.',
  ),
  price: article(
    'hugo',
    24,
    'selling',
    'lessons/discounts',
    'Say the price, then say nothing',
    'Whatever you add after a price sounds like an excuse for it. Name it, and let the client speak first.',
  ),
  notes: article(
    'nora',
    27,
    'listening',
    'lessons/writing',
    'Write down their words, not yours',
    'If they said "gloomy", note *gloomy*, not "insufficient lighting". Use that word in your offer: they will know ' +
      'that you listened.',
  ),
  three: article(
    'liam',
    31,
    'selling',
    'lessons/counter',
    'Never show more than three',
    'With five lamps on the counter, people go home to think about it. Put one away before you take out another.',
  ),
  summary: article(
    'sofia',
    35,
    'listening',
    '',
    'End each call with who does what',
    '"I send the drawing today, you measure the ceiling, we speak on Monday." Ten seconds, and no misunderstanding.',
  ),
  lighting: {
    by: 'yusuf',
    days: 38,
    tipsType: 'question',
    notion: {
      name: 'Which of our lamps is best for video calls?',
      content: 'The window is behind me, and my colleagues only know me as a shadow.',
    },
  },
} satisfies Record<string, TipSeed>;
