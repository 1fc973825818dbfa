import type { LessonRating, LessonSuggestion } from '#/models/lessons/lesson';
import type { Id } from '#/models/types';
import { HttpError } from '../../kit/HttpError';
import { newId } from '../../kit/ids';
import type { Platform } from '../../kit/platform';
import { lessonActivities, lessonRatings, lessonSuggestions } from '../../seed/lessons';
import { lessonsOf, openLesson } from './lessonAccess';

/** What learners say about lessons, and the counts that come of it. */
export function mountLessonFeedback({ api, db }: Platform) {
  const activityOf = (_id: Id) => lessonActivities(db).get(_id) ?? { _id };

  api.get('/v1/{scope}/lesson-activity', ({ user }) => lessonsOf(db, user._id).map(({ _id }) => activityOf(_id)));

  api.get('/v1/{scope}/lesson-activity/:id', ({ user, param }) =>
    activityOf(openLesson(db, user._id, param('id'))._id),
  );

  // A learner's second rating replaces their first.
  api.post<LessonRating>('/v1/member/lessons/:id/rateLesson/', ({ user, param, body }) => {
    const { _id } = openLesson(db, user._id, param('id'));
    if (!(body.score >= 1 && body.score <= 5)) throw new HttpError(400, { message: 'A rating has one to five stars' });

    const given = lessonRatings(db).get(_id) ?? new Map<Id, number>();
    const { score = 0, ratings = 0 } = activityOf(_id);
    const count = ratings + (given.has(user._id) ? 0 : 1);
    const stars = score * ratings - (given.get(user._id) ?? 0) + body.score;
    lessonActivities(db).set(_id, { ...activityOf(_id), ratings: count, score: stars / count });
    lessonRatings(db).set(_id, given.set(user._id, body.score));
    return body;
  });

  api.post<LessonSuggestion>('/v1/{scope}/lesson-suggestion', ({ user, body }) => {
    if (!body.clientId || !body.question) throw new HttpError(400, { message: 'A suggestion needs a question' });
    const suggestion = lessonSuggestions(db).get(body.clientId) ?? { ...body, _id: newId(), _userId: user._id };
    lessonSuggestions(db).set(body.clientId, suggestion);
    return suggestion;
  });
}
