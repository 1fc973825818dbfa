/*
 * Lists the tips of the demo learner as data: drafts, tips that wait for a decision, refused ones,
 * and one, `greeting`, that has none of these states. Each of the others starts by spreading a
 * constant for its state, which also names the author, and then adds its age and content. Fields
 * written after the spread win over it, so an entry can depart from its state without touching the
 * constant.
 */
import { seedId } from '../kit/ids';
import { categoryIdOf } from './categories';
import { GROUP_IDS } from './groups';
import type { TipSeed } from './olderTips';
import { REPAIR_VIDEO } from './repairVideo';

/**
 * `validationStatus` is written out as undefined on purpose to be a key: spread over an object
 * that has a status, it clears it, whereas a key left out would let the old value stand. `as
 * const` keeps the exact strings, which would otherwise widen to `string` before `satisfies`
 * compares them with the seed type.
 */
const DRAFT = { by: 'camille', status: 'draft', validationStatus: undefined } as const;
/**
 * Sets no `status`, unlike a draft: only the validation tells that the tip is waiting.
 */
const WAITING = { by: 'camille', validationStatus: 'pending' } as const;
/**
 * Differs from a waiting tip by this one value, so moving an entry between the two takes no other
 * change.
 */
const REFUSED = { by: 'camille', validationStatus: 'refused' } as const;

/**
 * A list of one icon, since `icons` takes several: 'lessons/light' gives
 * '/media/lessons/light.svg'.
 */
const cover = (name: string) => [{ type: 'original', url: `/media/${name}.svg` }];

/**
 * A video of one clip, played from its start to `duration`. The part finds its clip through
 * `assetId`, which has to equal the `cid` of the asset, so both are made from `clip`: 'unplug'
 * with 6000 gives 'asset-unplug' and a part 'part-unplug' from 0 to 6000. The `duration` passed in
 * must therefore fit the clip itself. There is no `value`, so no single finished file is named.
 * Only 'shade' has a cover of its own; the other clips share the picture of the bulb.
 */
const video = (clip: string, duration: number) => [
  {
    coverImageUrl: `/media/tips/${clip === 'shade' ? 'shade' : 'bulb'}.webp`,
    videoMetaData: {
      assets: [{ cid: `asset-${clip}`, type: 'video-generic', url: `/media/tips/${clip}.webm`, duration }] as const,
      timeline: [{ cid: `part-${clip}`, assetId: `asset-${clip}`, startPos: 0, endPos: duration, duration }],
      overlays: [],
    },
  },
];

/** What the demo learner has written, in every state that a tip can be in. */
export const OWN_TIPS = {
  warmLight: {
    ...DRAFT,
    days: 1,
    _categoryIds: [categoryIdOf('products')],
    notion: {
      name: 'Warm light for the table, cool light for the desk',
      content:
        'Customers rarely ask for kelvins. I ask what the room is for:\n\n- **eating and talking**: 2700 K,\n- ' +
        '**reading**: 3000 K,\n- **drawing and sewing**: 4000 K.\n\nTo do: a picture of the same table in all three.',
      icons: cover('lessons/light'),
    },
  },
  trainees: {
    ...DRAFT,
    days: 2,
    tipsType: 'question',
    notion: { name: 'What would you let a trainee do alone in their first week?', content: '' },
  },
  returnsDesk: {
    ...DRAFT,
    days: 3,
    notion: { name: 'Before you take a lamp back', content: '1. Try another bulb.\n2. Try another socket.\n3. ' },
  },
  ringByHand: {
    ...DRAFT,
    days: 5,
    tipsType: 'tips',
    notion: { type: 'video', name: 'The ring, filmed from above', content: '', video: video('unplug', 6000) },
  },
  fair: {
    ...DRAFT,
    days: 8,
    tipsType: 'question',
    _accessingUserGroupIds: [GROUP_IDS.sales],
    notion: {
      name: 'Who has kept the stand plan of the spring fair?',
      content: 'The one with the dark corner, where the reading lamps sold themselves.',
    },
  },
  repair: {
    ...DRAFT,
    days: 2,
    tipsType: 'tips',
    _categoryIds: [categoryIdOf('products')],
    notion: {
      type: 'video',
      name: 'A lamp like new in half a minute',
      content: 'Customers bring back lamps that only need a shade and a bulb. Show them how little it takes.',
      video: [REPAIR_VIDEO],
    },
  },
  invoices: {
    ...WAITING,
    // Too old for the feed, which shows a waiting tip for a day.
    days: 1.5,
    _categoryIds: [categoryIdOf('complaints')],
    notion: {
      name: 'Read the invoice aloud with the customer',
      content: 'Half of the complaints about a price end at the second line: the delivery was never mentioned before.',
      icons: cover('lessons/discounts'),
    },
  },
  saturdays: {
    ...WAITING,
    days: 2,
    tipsType: 'question',
    notion: {
      name: 'How do you share the Saturdays in your shop?',
      content: 'We draw lots, and somebody is always unhappy.',
    },
  },
  newShade: {
    ...WAITING,
    days: 4,
    tipsType: 'tips',
    _categoryIds: [categoryIdOf('products')],
    notion: {
      type: 'video',
      name: 'Show the shade before the price',
      content: 'Put it on the lamp while you talk. Nobody asks what it costs before they have seen the light change.',
      video: video('shade', 20_000),
    },
  },
  greeting: {
    by: 'camille',
    days: 11,
    _categoryIds: [categoryIdOf('selling')],
    notion: {
      name: 'Let them look first',
      content:
        'A greeting, then a minute of peace. **Whoever picks up a lamp has a question**, and that is the moment to ' +
        'come over.',
      icons: cover('lessons/counter'),
      quizz: {
        questions: [
          {
            _id: seedId('tip-question:greeting'),
            type: 'truefalse',
            title: 'You follow a customer from the door to the first shelf.',
            choices: [
              { value: 0, label: 'True' },
              { value: 1, label: 'False', good: true },
            ],
            explanation: 'Greet them, and let them look.',
          },
        ],
      },
    },
  },
  rival: {
    ...REFUSED,
    days: 20,
    notion: {
      name: 'What to say about the shop across the road',
      content: 'That their lamps are fine, and that ours can be repaired.',
      icons: cover('lessons/listening'),
    },
  },
  salaries: {
    ...REFUSED,
    days: 26,
    tipsType: 'question',
    notion: { name: 'What bonus did you get last year?', content: 'Only to know whether I should ask for more.' },
  },
  ladder: {
    ...REFUSED,
    days: 30,
    tipsType: 'tips',
    _categoryIds: [categoryIdOf('workplaceSafety')],
    notion: {
      type: 'video',
      name: 'A bulb in ten seconds, without a ladder',
      content: 'Quick, but it takes a chair.',
      video: video('bulb', 6000),
    },
  },
} satisfies Record<string, TipSeed>;
