import { initStore } from '#/store/initStore';
import type { Discussion, DiscussionComment } from './discussion';
import { getDiscussionComments, getNbDiscussions } from './posts';
import { getDiscussionVotesNb, likesNumberFromDiscussion, sortQuestionDiscussions } from './votes';

/** Each item is "user:type". */
const discussion = (items: string, fields?: Partial<Discussion>): Discussion => ({
  _id: 'discussion',
  _userId: 'author',
  comments: items.split(' ').map((item, index) => {
    const [_userId, type] = item.split(':') as [string, DiscussionComment['type']];
    return { _id: String(index), _userId, type };
  }),
  ...fields,
});

test.each([
  { items: 'a:upvote a:upvote b:comment', votes: 1, likes: 1 },
  { items: 'a:upvote a:upvote b:downvote c:upvote c:downvote', votes: 0, likes: 2 },
  { items: 'a:upvote a:upvote-cancel', votes: 1, likes: 0 },
  { items: 'a:upvote a:upvote-cancel a:upvote a:comment b:upvote', votes: 2, likes: 2 },
])('$items counts $votes as votes and $likes as likes', ({ items, votes, likes }) => {
  expect(getDiscussionVotesNb(discussion(items))).toBe(votes);
  expect(likesNumberFromDiscussion(initStore().getState(), discussion(items))).toBe(likes);
});

test('the chosen answer comes first, then the most voted, then the newest', () => {
  const answers = [
    discussion('a:upvote', { _id: 'undated' }),
    discussion('a:upvote', { _id: 'old', clientCreationDate: 1 }),
    // A server may give dates in a form of its own.
    discussion('a:upvote', { _id: 'new', clientCreationDate: new Date(2).toISOString() as never }),
    discussion('a:upvote b:upvote', { _id: 'popular' }),
    discussion('a:downvote', { _id: 'chosen', isSelectedDiscussion: true }),
  ];
  expect(sortQuestionDiscussions(answers).map(({ _id }) => _id)).toEqual([
    'chosen',
    'popular',
    'new',
    'old',
    'undated',
  ]);
});

test('answers are ordered by the second in which they were written, and votes are no answers', () => {
  const answer = (_id: string, dates: Partial<DiscussionComment>) => ({
    _id,
    _userId: 'a',
    type: 'comment' as const,
    ...dates,
  });
  const comments = [
    answer('second', { clientCreationDate: 5900, creationDate: new Date(1000).toISOString() }),
    answer('third', { clientCreationDate: 5100 }),
    answer('vote', { type: 'upvote' }),
    answer('first', { creationDate: new Date(2000).toISOString() }),
  ];
  const thread = discussion('a:upvote', { comments });

  expect(getDiscussionComments(thread).map(({ _id }) => _id)).toEqual(['first', 'second', 'third']);
  expect(getNbDiscussions([thread, discussion('a:upvote')])).toBe(5);
});
