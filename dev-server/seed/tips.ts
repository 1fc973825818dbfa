/*
 * Seeds the tips, who has viewed them and how they reacted. A tip's name in the constant below is
 * the common key: its id and its cid are both computed from it, so viewings and moods can point to
 * a tip without reading the table of tips. Entries there hold only what differs from the usual,
 * and the defaults are filled in when the table is built.
 */
import type { Mood } from '#/models/tips/moods/moods';
import type { Tip } from '#/models/tips/tip';
import type { TipsActive } from '#/models/tips/viewings/tipsActive';
import type { Id } from '#/models/types';
import { table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { categoryIdOf } from './categories';
import { GROUP_IDS } from './groups';
import { OLDER_TIPS, type TipSeed } from './olderTips';
import { OWN_TIPS } from './ownTips';
import { type Person, userIdOf } from './users';

/** The author and the counts are added when a tip is sent out. */
export type StoredTip = Tip & { readonly _id: Id; readonly _creatorId: Id; readonly isDeleted?: boolean };

/**
 * Both conditions must hold. A tip without isDeleted counts as present, but one with any
 * validation status other than 'validated' stays unpublished.
 */
export const isPublished = (tip: StoredTip) => !tip.isDeleted && tip.validationStatus === 'validated';

/**
 * Covers the older tips and the own tips too, because they are spread into the same constant. A
 * misspelt name in a viewing or a mood is therefore a type error.
 */
export type TipName = keyof typeof TIPS;

/**
 * Tips, viewings and moods each call this separately, so the id must depend on the name alone.
 * Renaming a tip changes its id everywhere at once.
 */
export const tipIdOf = (name: TipName) => seedId(`tip:${name}`);

/**
 * 'bulb' gives 'tip-bulb'. This is the key of the table of tips, whereas moods and viewings refer
 * to a tip by its _id.
 */
export const tipCidOf = (name: TipName) => `tip-${name}`;

/** By `cid`. */
export const tips = table(
  () => new Map((Object.keys(TIPS) as TipName[]).map((name): [string, StoredTip] => [tipCidOf(name), seedTip(name)])),
);

/** By `clientId`. */
export const tipViewings = table(() => {
  // The lists are 'as const' so that their items keep the type Person; as plain strings they would
  // not be accepted by seedViewing.
  const viewings = [
    seedViewing('camille', 'voicemail'),
    ...(['hugo', 'ines', 'liam', 'nora'] as const).map((person) => seedViewing(person, 'silence')),
    ...(['priya', 'lea', 'sofia'] as const).map((person) => seedViewing(person, 'apology')),
    ...(['tomas', 'chloe'] as const).map((person) => seedViewing(person, 'phishing')),
    ...(['tomas', 'mateo', 'lea', 'hugo', 'ines', 'sofia'] as const).map((person) => seedViewing(person, 'bulb')),
    ...(['omar', 'lea'] as const).map((person) => seedViewing(person, 'shade')),
    ...(['liam', 'sofia', 'hugo'] as const).map((person) => seedViewing(person, 'callback')),
  ];
  // The clientId is made of person and tip, so one person can have one seeded viewing per tip. A
  // repeated pair would replace the earlier one.
  return new Map(viewings.map((viewing) => [viewing.clientId, viewing]));
});

/** By the tip's `_id`, then by user. */
export const tipMoods = table(
  () =>
    new Map<Id, Map<Id, Mood>>([
      seedMoods('silence', { hugo: 'usefull', ines: 'like', liam: 'usefull', nora: 'like' }),
      seedMoods('apology', { priya: 'like', lea: 'usefull' }),
      seedMoods('phishing', { tomas: 'usefull' }),
      seedMoods('voicemail', { camille: 'like' }),
      seedMoods('bulb', { tomas: 'usefull', mateo: 'usefull', lea: 'like', hugo: 'usefull', ines: 'usefull' }),
      seedMoods('shade', { omar: 'like', lea: 'like' }),
      seedMoods('callback', { liam: 'usefull', sofia: 'like', hugo: 'like' }),
      seedMoods('latecomer', { sofia: 'usefull', amara: 'like' }),
    ]),
);

const cover = (name: string) => [{ type: 'original', url: `/media/tips/${name}.svg` }];

/**
 * 'days' is the tip's age and 'by' its author. 'satisfies' checks each entry yet keeps the exact
 * names, which TipName needs; a type annotation would widen them to string. The spreads come last,
 * so an older or own tip with a name used above would replace that entry.
 */
const TIPS = {
  silence: {
    by: 'amara',
    days: 1,
    _categoryIds: [categoryIdOf('listening')],
    notion: {
      name: 'Count to three before you answer',
      content:
        'When a customer stops talking, they have rarely finished. **Wait three seconds.** What comes next is ' +
        'usually the real reason for their call.',
      icons: cover('conversation'),
      quizz: {
        questions: [
          {
            _id: seedId('tip-question:silence'),
            type: 'simple',
            title: 'A customer falls silent in the middle of a complaint. What do you do?',
            choices: [
              { value: 0, name: 'Offer a solution at once' },
              { value: 1, name: 'Wait a moment', good: true },
              { value: 2, name: 'Ask whether they are still there' },
            ],
            explanation: 'A short silence invites them to say what matters most.',
          },
        ],
      },
    },
  },
  discount: {
    by: 'camille',
    days: 2,
    tipsType: 'question',
    _accessingUserGroupIds: [GROUP_IDS.sales],
    notion: {
      name: 'What do you say when a client asks for a discount in the first meeting?',
      content: 'It has happened twice this month, before I had even shown the offer.',
    },
  },
  phishing: {
    by: 'kenji',
    days: 4,
    _categoryIds: [categoryIdOf('digitalSafety')],
    notion: {
      name: 'Three signs of a false invoice',
      content:
        '1. The bank details have "just changed".\n2. It must be paid today.\n3. The address differs from the ' +
        'usual one by a letter.\n\nIn doubt, call the supplier on the number that you already have.',
      icons: cover('shield'),
    },
  },
  apology: {
    by: 'priya',
    days: 6,
    _categoryIds: [categoryIdOf('complaints')],
    _accessingUserGroupIds: [GROUP_IDS.customerCare],
    notion: {
      name: 'Thank them rather than apologise twice',
      content: 'Say sorry once, and mean it. After that, "thank you for waiting" does more good than another excuse.',
      icons: cover('conversation'),
    },
  },
  voicemail: {
    by: 'hugo',
    days: 9,
    lang: 'fr',
    notion: {
      name: 'Un message vocal en vingt secondes',
      content: 'Votre nom, la raison de votre appel, une seule question. Donnez votre numéro deux fois, lentement.',
      icons: cover('conversation'),
    },
  },
  pallets: {
    by: 'omar',
    days: 12,
    _categoryIds: [categoryIdOf('workplaceSafety')],
    _accessingUserGroupIds: [GROUP_IDS.operations],
    notion: {
      name: 'Check the pallet before you lift it',
      content: 'One cracked board is enough to tip a load. Walk round it first.',
      icons: cover('shield'),
    },
  },
  ...OLDER_TIPS,
  ...OWN_TIPS,
} satisfies Record<string, TipSeed>;

/**
 * The remaining fields are spread last and so win over the defaults. For 'discount', tipsType
 * becomes 'question' instead of 'information', and the empty list of groups gives way to the sales
 * group. The notion works likewise: its own fields follow the default type.
 */
function seedTip(name: TipName): StoredTip {
  // The annotation lets optional fields such as lang be read from entries that lack them. What is
  // taken out here stays out of 'fields', so 'by' and 'days' do not end up in the stored tip.
  // 'voicemail' has lang 'fr' and gets langs ['fr']; the others above fall back to 'en'.
  const { by, days, notion, lang = 'en', ...fields }: TipSeed = TIPS[name];
  return {
    _id: tipIdOf(name),
    cid: tipCidOf(name),
    tipsType: 'information',
    status: 'completed',
    validationStatus: 'validated',
    _accessingUserGroupIds: [],
    _creatorId: userIdOf(by),
    createdAt: daysAgo(days),
    updatedAt: daysAgo(days),
    lang,
    langs: [lang],
    notion: { _id: seedId(`tip-notion:${name}`), type: 'standard', ...notion },
    ...fields,
  };
}

/**
 * A finished viewing from yesterday, without answers, even where the tip has a quiz.
 */
const seedViewing = (person: Person, tip: TipName): TipsActive & { readonly _userId: Id } => ({
  clientId: `viewing-${person}-${tip}`,
  _userId: userIdOf(person),
  _tipsId: tipIdOf(tip),
  version: 1,
  creationCreationDate: daysAgo(1),
  creationStartDate: daysAgo(1),
  answers: [],
  stats: {},
  completion: 100,
});

/**
 * Returns a key and its value, ready for the Map constructor. Object.entries widens the names to
 * string, hence the cast; the parameter's type has already checked them. A second call for the
 * same tip would replace its moods, not add to them.
 */
const seedMoods = (tip: TipName, moods: { [Name in Person]?: Mood }): [Id, Map<Id, Mood>] => [
  tipIdOf(tip),
  new Map(Object.entries(moods).map(([person, mood]) => [userIdOf(person as Person), mood])),
];
