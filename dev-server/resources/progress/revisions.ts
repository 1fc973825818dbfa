/*
 * Records a user's revision and pays one point for each right answer.
 */
import { getQuestionById } from '#/models/lessons/lessonQuestions';
import { isAnswerValid } from '#/models/quizz/rules/answerChecks';
import { HttpError } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { lessons } from '../../seed/lessons';
import { revisions, type StoredRevision } from '../../seed/revisions';
import { payPoints } from './userPoints';

export function mountRevisions({ api, db }: Platform) {
  api.post<StoredRevision>('/v1/{scope}/revision', ({ user, body }) => {
    if (!body.startTimeStamp || !body.endTimeStamp || !Array.isArray(body.answers)) {
      throw new HttpError(400, { message: 'A revision needs a start, an end and its answers' });
    }

    // User and start time together identify a revision, so a resend finds the first copy, which is
    // returned unchanged.
    const key = `${user._id}:${body.startTimeStamp}`;
    if (!revisions(db).has(key)) {
      revisions(db).set(key, { ...body, _ownerUserId: user._id });
      // Each answer names its own lesson, so one revision may mix several. With 7 right out of 10,
      // 7 points are paid, and a second send pays none.
      const rightAnswers = body.answers.filter((answer) =>
        isAnswerValid(getQuestionById(lessons(db).get(answer._lessonId), answer._questionId), answer),
      );
      payPoints(db, user._id, rightAnswers.length);
    }
    return revisions(db).get(key);
  });
}
