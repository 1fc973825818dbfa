/*
 * Keeps the discussions of the dev server and the records around them: what devices have sent,
 * what was removed, what was reported and who is watching. The starting discussions come from two
 * sources, the scripted conversations and the calls to `seedDiscussion`, and `byId` joins them in
 * one table. Authors are stored as ids only. The other tables start empty.
 */
import type {
  CommentRef,
  Discussion,
  DiscussionComment,
  DiscussionContent,
  DiscussionWatcher,
} from '#/models/discussions/discussion';
import type { Id } from '#/models/types';
import { byId, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { lessonIdOf } from './content/builders';
import { seedConversations } from './conversations';
import { tipIdOf } from './tips';
import { type Person, userIdOf } from './users';

/** By the ids under which the learners' devices made them: one that is sent again is the same discussion. */
export const sentDiscussions = table(() => new Map<Id, Discussion>());

/** Authors are embedded when a discussion is sent out. */
export const discussions = table(() =>
  byId([
    ...seedConversations(),
    seedDiscussion(
      'ines',
      { _lessonId: lessonIdOf('welcome') },
      'Short and clear. Is there a summary that we can print?',
      [
        ['amara', 'comment', 'Good idea, I will add one this week.'],
        ['camille', 'comment', 'I would use it too.'],
        ['hugo', 'upvote'],
      ],
    ),
    seedDiscussion('nora', { _tipsId: tipIdOf('silence') }, 'This works just as well in yearly reviews.', [
      ['amara', 'upvote'],
      ['priya', 'comment', 'And at home!'],
    ]),
    seedDiscussion(
      'hugo',
      { _tipsId: tipIdOf('discount') },
      'I ask what they are comparing us with. It is rarely the same offer.',
      [
        ['ines', 'upvote'],
        ['liam', 'upvote'],
      ],
    ),
    seedDiscussion(
      'liam',
      { _tipsId: tipIdOf('discount') },
      'Promise to come back to it once you agree on what they need.',
      [['margaux', 'upvote']],
    ),
    {
      ...seedDiscussion(
        'priya',
        { _tipsId: tipIdOf('latecomer') },
        'Call them **before** they call you, and give a date that you have checked with the warehouse yourself.',
        [
          ['lea', 'upvote'],
          ['amara', 'upvote'],
        ],
      ),
      isSelectedDiscussion: true,
    },
    seedDiscussion(
      'omar',
      { _tipsId: tipIdOf('latecomer') },
      'Ask us first: we can often send half of the order the same day.',
      [
        ['sofia', 'upvote'],
        ['tomas', 'upvote'],
        ['hugo', 'upvote'],
      ],
    ),
    seedDiscussion('mateo', { _tipsId: tipIdOf('latecomer') }, 'Say that it is the carrier’s fault.', [
      ['priya', 'downvote'],
    ]),
  ]),
);

/** What has been removed and when, by the post's id. A post that is sent again after that stays removed. */
export const removals = table(() => new Map<Id, CommentRef & { readonly removedAt: number }>());

/** By reporter and post. */
export const reports = table(() => new Map<string, CommentRef & { readonly _userId: Id; readonly reason?: string }>());

/** By user and discussion. */
export const watchers = table(() => new Map<string, Required<DiscussionWatcher> & { readonly _userId: Id }>());

/**
 * Votes leave out the body, and comments carry their text in it.
 */
type Item = readonly [by: Person, type: DiscussionComment['type'], body?: string];

/**
 * The ids are made from people's names alone, which sets two limits on the data: a person opens
 * one discussion here, and appears once among its items. A second would get the same id as the
 * first, even on another tip. The prefix `discussion:` differs from the `conversation:` of the
 * scripted ones, so their seeds cannot coincide.
 */
function seedDiscussion(by: Person, content: DiscussionContent, title: string, items: readonly Item[]): Discussion {
  // Both creation dates are taken from the same age, one as a number of milliseconds and one as
  // text.
  const post = (name: string, author: Person, days: number) => ({
    _id: seedId(name),
    _userId: userIdOf(author),
    clientCreationDate: Date.parse(daysAgo(days)),
    creationDate: daysAgo(days),
    lang: 'en',
  });
  // The opening is 0.9 days old, just ahead of the first item at 0.8.
  return {
    ...post(`discussion:${by}`, by, 0.9),
    ...content,
    title,
    audience: { type: 'public' },
    comments: items.map(([author, type, body], index) => {
      // Items follow each other by a tenth of a day: three of them are 0.8, 0.7 and about 0.6 days
      // old. The ninth would be dated now and a tenth would lie in the future, so longer lists
      // need smaller steps.
      const days = 0.8 - index / 10;
      // Nothing has been edited since, so the last update is the age of the post itself.
      return { ...post(`comment:${by}:${author}`, author, days), type, body, lastUpdate: daysAgo(days) };
    }),
  };
}
