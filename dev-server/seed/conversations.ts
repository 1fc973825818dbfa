/*
 * Turns short scripts of who said what into full discussions. Each entry of `CONVERSATIONS` names
 * its subject, its age and its lines; `toDiscussion` makes the first line the discussion itself,
 * the other lines its comments and the likes its upvotes. Ids and times follow from an entry's
 * number and a post's place in it, so the order of the data matters.
 */
import type { Discussion, DiscussionContent } from '#/models/discussions/discussion';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { lessonIdOf } from './content/builders';
import { rankingIdOf } from './feedHistory';
import { tipIdOf } from './tips';
import { type Person, userIdOf } from './users';

/**
 * A line without a language is taken to be English.
 */
type Line = readonly [by: Person, text: string, lang?: string];

/**
 * The type asks for at least one line, because the first becomes the title and gives the
 * discussion its author. `days` is the age of that line, and later posts count forward from it.
 */
type Conversation = { on: DiscussionContent; days: number; lines: readonly [Line, ...Line[]]; likedBy?: Person[] };

/** What colleagues have said under lessons and in the feed. */
export const seedConversations = (): Discussion[] => CONVERSATIONS.map(toDiscussion);

/**
 * The link target is `user-` and an id, while `lesson` below uses `lesson-` and an id.
 */
const mention = (person: Person, name: string) => `[${name}](user-${userIdOf(person)})`;

const lesson = (key: string, title: string) => `[${title}](lesson-${lessonIdOf(key)})`;

/**
 * The blank line in front sets the embedded lesson apart from the sentence before it.
 */
const embed = (key: string) => `\n\n@[kelvora-capsule](${lessonIdOf(key)})\n`;

/**
 * This list is filled while the module loads, so the three helpers it calls must stay above it.
 * `toDiscussion` can stand below, being a hoisted function.
 */
const CONVERSATIONS: Conversation[] = [
  {
    on: { _lessonId: lessonIdOf('listening') },
    days: 2.8,
    likedBy: ['priya', 'hugo', 'amara'],
    lines: [
      [
        'lea',
        'I tried the **say it back first** step this morning. The customer stopped mid-sentence and said "yes, exactly".',
      ],
      ['priya', 'It works in writing too. I open every reply with their problem, in their words.'],
      ['hugo', `${mention('priya', 'Priya Nair')} even when they have the facts wrong?`],
      ['priya', 'Then most of all. You repeat what they went through, you are not agreeing with their conclusion.'],
      [
        'amara',
        `There is more on that in ${lesson('complaints', 'Turning a complaint around')}.${embed('complaints')}`,
      ],
      ['hugo', 'Fair enough. I will try it on Monday.'],
    ],
  },
  {
    on: { _lessonId: lessonIdOf('complaints') },
    days: 1.4,
    likedBy: ['lea'],
    lines: [
      ['omar', 'Est-ce que le geste commercial vaut aussi pour les retards de livraison ?', 'fr'],
      [
        'nora',
        'It does, from three days late. The rules are here: [https://dornel.example/goodwill](https://dornel.example/goodwill)',
      ],
    ],
  },
  {
    on: { _lessonId: lessonIdOf('phishing') },
    days: 6,
    likedBy: ['tomas', 'chloe'],
    lines: [
      [
        'chloe',
        `Finance got the "new bank details" message twice this week. ${mention('kenji', 'Kenji Mori')} where do we send them?`,
      ],
      [
        'kenji',
        `To [security@dornel.example](mailto:security@dornel.example), please. And ${lesson('passwords', 'Passwords that hold')} is worth five minutes.${embed('passwords')}`,
      ],
    ],
  },
  {
    on: { timelineActionCommonId: tipIdOf('silence') },
    days: 0.7,
    likedBy: ['amara', 'ines'],
    lines: [
      ['liam', 'Three seconds feel like a minute on the phone. But it works.'],
      ['amara', 'I count on my fingers under the desk.'],
    ],
  },
  {
    on: { timelineActionCommonId: rankingIdOf(0) },
    days: 1.1,
    likedBy: ['nora'],
    lines: [
      ['kenji', `${mention('amara', 'Amara Diallo')} does it count if you wrote the lessons?`],
      ['amara', 'It counts double.'],
    ],
  },
  {
    on: { timelineActionCommonId: lessonIdOf('complaints') },
    days: 2.6,
    lines: [['sofia', 'Good timing, with the sales starting next week.']],
  },
];

function toDiscussion(
  { on, days, lines: [opening, ...answers], likedBy = [] }: Conversation,
  number: number,
): Discussion {
  // Place 0 is the opening, then come the answers, then the likes.
  const post = (by: Person, place: number, lang = 'en') => {
    // Each place is a twentieth of a day, or 72 minutes, after the one before. In the first
    // conversation, which opens 2.8 days ago, the fifth answer is 2.55 days old. A conversation
    // needs fewer places than 20 times its `days`, or its last posts would lie in the future.
    const creationDate = daysAgo(days - place / 20);
    // The number is the index in `CONVERSATIONS`: an entry put in the middle changes the ids of
    // those after it, so add new ones at the end.
    const _id = seedId(`conversation:${number}:${place}`);
    return { _id, _userId: userIdOf(by), clientCreationDate: Date.parse(creationDate), creationDate, lang };
  };
  return {
    ...post(opening[0], 0, opening[2]),
    ...on,
    title: opening[1],
    audience: { type: 'public' },
    comments: [
      ...answers.map(([by, body, lang], index) => ({ ...post(by, 1 + index, lang), type: 'comment' as const, body })),
      ...likedBy.map((by, index) => {
        // Likes continue the count after the answers, so they share neither an id nor a time with
        // them. With five answers, the first like has place 6.
        const like = post(by, 1 + answers.length + index);
        return { ...like, type: 'upvote' as const, lastUpdate: like.creationDate };
      }),
    ],
  };
}
