import {
  DISCUSSION_CONTENT_KEYS,
  type Discussion,
  type DiscussionComment,
  type Post,
} from '#/models/discussions/discussion';
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import type { Database } from '../kit/database';
import { HttpError, orNotFound } from '../kit/HttpError';
import { newId } from '../kit/ids';
import type { Platform } from '../kit/platform';
import { now } from '../kit/time';
import { translate } from '../kit/translate';
import { discussions, removals, sentDiscussions, watchers } from '../seed/discussions';
import { sendNotification } from '../seed/notifications';
import { tips } from '../seed/tips';
import { openLesson } from './catalogue/lessonAccess';
import { mountModeration } from './discussions/moderation';
import { mountDiscussionSocket } from './discussions/socket';
import { canSeeContent, listDiscussions, presentDiscussion, withAuthor } from './discussions/views';
import { getVisibleTip } from './tips/views';

export function mountDiscussions(platform: Platform) {
  const { api, db } = platform;
  const rooms = mountDiscussionSocket(platform);
  mountModeration(platform, rooms);

  function getDiscussion(userId: Id, discussionId: Id) {
    const discussion = discussions(db).get(discussionId);
    return orNotFound(discussion && canSeeContent(db, userId, discussion) ? discussion : undefined);
  }

  function save(discussion: Discussion, changedItem?: DiscussionComment) {
    discussions(db).set(discussion._id, discussion);
    rooms.tellUpdate(discussion, changedItem);
  }

  /** The items that a new discussion may carry are sent again by themselves. */
  function createDiscussion(user: UserProfile, sent: Discussion) {
    const earlier = sentDiscussions(db).get(sent._id);
    if (earlier) return discussions(db).get(earlier._id) ?? earlier;
    const key = DISCUSSION_CONTENT_KEYS.find((name) => sent[name]);
    if (!key || !sent.title) throw new HttpError(400, { message: 'A discussion needs a content and a title' });
    if (!canSeeContent(db, user._id, sent)) throw new HttpError(404, { message: 'Not found' });

    const { title, _notionId } = sent;
    const post = { ...toPost(user, sent), _id: newId() };
    const discussion = { ...post, [key]: sent[key], _notionId, title, comments: [], audience: PUBLIC };
    sentDiscussions(db).set(sent._id, discussion);
    save(discussion);
    notifyTipAuthor(db, user, discussion);
    return discussion;
  }

  function createItem(user: UserProfile, discussion: Discussion, sent: DiscussionComment) {
    const item = { ...toPost(user, sent), type: sent.type, body: sent.body, lastUpdate: now() };
    if (!removals(db).has(item._id)) save({ ...discussion, comments: [...(discussion.comments ?? []), item] }, item);
    return item;
  }

  for (const base of ['/v1/users/comments/discussions', '/v1/preview/comments/discussions']) {
    api.get(base, ({ user }) =>
      listDiscussions(db, user._id, (discussion) =>
        [discussion, ...(discussion.comments ?? [])].some(({ _userId }) => _userId === user._id),
      ),
    );

    api.post<Discussion>(base, ({ user, body }) => presentDiscussion(db, createDiscussion(user, body)));

    api.post<DiscussionComment>(`${base}/:id/comment`, ({ user, param, body }) => {
      const discussion = getDiscussion(user._id, param('id'));
      return withAuthor(
        db,
        discussion.comments?.find(({ _id }) => _id === body._id) ?? createItem(user, discussion, body),
      );
    });

    api.get(`${base}/watchers`, ({ user }) => [...watchers(db).values()].filter(({ _userId }) => _userId === user._id));

    for (const [verb, mode] of [
      ['watch', 'notify'],
      ['unwatch', 'silent'],
    ] as const) {
      api.put(`${base}/:id/${verb}`, ({ user, param }) => {
        const watcher = { _userId: user._id, _discussionId: getDiscussion(user._id, param('id'))._id, mode };
        watchers(db).set([user._id, watcher._discussionId].join(), watcher);
        return watcher;
      });
    }
  }

  api.get('/v1/{scope}/lessons/:id/comments', ({ user, param }) => {
    const lesson = openLesson(db, user._id, param('id'));
    return listDiscussions(db, user._id, ({ _lessonId }) => _lessonId === lesson._id);
  });

  // Choosing the chosen answer again leaves the question without one.
  api.put('/v1/{scope}/tips/:tipId/discussions/:id', ({ user, param }) => {
    const tip = getVisibleTip(db, user._id, '_id', param('tipId'));
    if (tip._creatorId !== user._id) throw new HttpError(403, { message: 'Not your question' });
    const answers = [...discussions(db).values()].filter(({ _tipsId }) => _tipsId === tip._id);
    const pressed = orNotFound(answers.find(({ _id }) => _id === param('id')));

    const chosenId = pressed.isSelectedDiscussion ? undefined : pressed._id;
    tips(db).set(tip.cid, { ...tip, _selectedDiscussionId: chosenId });
    for (const answer of answers.filter((answer) => answer === pressed || answer.isSelectedDiscussion)) {
      save({ ...answer, isSelectedDiscussion: answer._id === chosenId });
    }
  });

  api.post<{ text?: string; target_lang?: string }>('/v1/member/utils/translate', ({ body }) => ({
    translations: [{ text: translate(body.text, body.target_lang ?? 'en') }],
  }));
}

/** A tip is discussed by its id, also on its card in the feed. */
function notifyTipAuthor(db: Database, user: UserProfile, { _tipsId, timelineActionCommonId, title }: Discussion) {
  const tip = [...tips(db).values()].find(({ _id }) => _id === (_tipsId ?? timelineActionCommonId));
  if (!tip || tip._creatorId === user._id) return;
  const verb = tip.tipsType === 'question' ? 'answered' : 'commented on';
  sendNotification(db, tip._creatorId, {
    title: `[${user.userName}](user-${user._id}) ${verb} [${tip.notion?.name}](tips-${tip.cid})`,
    body: title,
    destination: { type: 'new-discussion-tips' },
    data: { tipsCid: tip.cid },
  });
}

const PUBLIC = { type: 'public' } as const;

/** The author is whoever holds the token, whatever the post says. */
function toPost(user: UserProfile, { _id, clientCreationDate }: Post): Post {
  if (typeof _id !== 'string') throw new HttpError(400, { message: 'A post needs an id' });
  return { _id, _userId: user._id, clientCreationDate, creationDate: now(), lang: user.locale ?? 'en' };
}
