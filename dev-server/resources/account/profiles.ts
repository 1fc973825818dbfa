/*
 * Serves the sections of a user's profile page. Their routes are built by `section`, which finds
 * the owner, checks that the visitor may look and passes both to the section's own answer. Lessons
 * and tips are narrowed to what the visitor has access to, so lists and content figures of one
 * owner can differ between visitors.
 */
import type { ProfileRanking, ProfileStats } from '#/models/profile/profilePage';
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import type { Database } from '../../kit/database';
import { HttpError, orNotFound } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { badgesOf } from '../../seed/badges';
import { groupsOf } from '../../seed/groups';
import { lessonActivities } from '../../seed/lessons';
import { sessions } from '../../seed/sessions';
import { isPublished, tips } from '../../seed/tips';
import { toPublicUser, users } from '../../seed/users';
import { lessonsOf, withoutChapters } from '../catalogue/lessonAccess';
import { canSeeTip, countMetrics, presentTip } from '../tips/views';
import { categoryProgressionOf, progressStatsOf } from './profileProgress';

/**
 * In these routes the id "me" stands for the visitor and skips the check for a common group.
 */
export function mountProfiles({ api, db }: Platform) {
  /** A section of the page of `owner`, as `visitor` may see it. */
  const section = (suffix: string, answer: (owner: UserProfile, visitor: UserProfile) => unknown) =>
    api.get(`/v1/{scope}/profile/:id${suffix}`, ({ user, param }) =>
      answer(param('id') === 'me' ? user : findColleague(db, user._id, param('id')), user),
    );

  // Owners get their whole record, others just its public part.
  section('', (owner, visitor) => (owner._id === visitor._id ? owner : toPublicUser(owner)));

  section('/ranking', ({ points = 0 }): ProfileRanking => {
    // Counting those strictly ahead lets equals share a rank: 50, 30, 30 and 10 points give the
    // ranks 1, 2, 2 and 4.
    const ahead = [...users(db).values()].filter((other) => (other.points ?? 0) > points);
    return { rank: ahead.length + 1, nbrOfUsers: users(db).size };
  });

  section('/badges', (owner) => badgesOf(db, owner._id));
  section('/category-progression', (owner) => categoryProgressionOf(db, owner._id));
  section('/stats/progress', (owner) => progressStatsOf(db, owner));

  section('/lesson-sessions', (owner) =>
    [...sessions(db).values()].filter(({ registrations }) =>
      registrations?.some(({ _userId }) => _userId === owner._id),
    ),
  );

  section('/lessons', (owner, visitor) => lessonsBy(db, owner._id, visitor._id).map(withoutChapters));

  section('/tips', (owner, visitor) => tipsBy(db, owner._id, visitor._id).map((tip) => presentTip(db, tip)));

  section('/stats/content', (owner, visitor): ProfileStats => {
    // A lesson without recorded activity gives undefined here. It still counts as created, and
    // `sum` takes its figures as 0.
    const ofLessons = lessonsBy(db, owner._id, visitor._id).map(({ _id }) => lessonActivities(db).get(_id));
    const ofTips = tipsBy(db, owner._id, visitor._id).map(({ _id }) => countMetrics(db, _id));
    return {
      nbrOfCreatedLessons: ofLessons.length,
      nbrOfCreatedTips: ofTips.length,
      nbrOfViews: sum([...ofLessons.map((counts) => counts?.view), ...ofTips.map((counts) => counts.views)]),
      nbrOfContentInteractions: sum([
        ...ofLessons.flatMap((counts) => [counts?.ratings, counts?.share]),
        ...ofTips.flatMap((counts) => [counts.likes, counts.usefulls, counts.shares]),
      ]),
    };
  });
}

/** Only people who share a group see each other's pages. */
function findColleague(db: Database, visitorId: Id, userId: Id) {
  // Comes first, so that an unknown id is answered as not found and not as a missing group.
  const user = orNotFound(users(db).get(userId));
  const sharesGroup = groupsOf(db, visitorId).some(({ cached }) => cached?.userIds?.includes(userId));
  // Visitors who ask for themselves by their own id pass even if they are in no group.
  if (!sharesGroup && userId !== visitorId) throw new HttpError(403, { message: 'No group in common' });
  return user;
}

/**
 * Starts from the lessons open to the reader, not from those of the author, so one that the reader
 * can't open is missing here.
 */
const lessonsBy = (db: Database, authorId: Id, readerId: Id) =>
  lessonsOf(db, readerId).filter(({ author }) => author?._userId === authorId);

/**
 * Unpublished tips are left out even when authors look at their own page.
 */
const tipsBy = (db: Database, authorId: Id, readerId: Id) =>
  [...tips(db).values()].filter(
    (tip) => tip._creatorId === authorId && isPublished(tip) && canSeeTip(db, readerId, tip),
  );

/**
 * Takes a missing count as 0: 3, undefined and 4 give 7.
 */
const sum = (counts: readonly (number | undefined)[]) => counts.reduce<number>((total, count = 0) => total + count, 0);
