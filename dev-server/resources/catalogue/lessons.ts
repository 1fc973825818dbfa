import { shuffle } from '#/models/helpers/shuffle';
import type { Lesson } from '#/models/lessons/lesson';
import { changedSince, pageOf } from '../../kit/lists';
import type { Platform } from '../../kit/platform';
import { lessons } from '../../seed/lessons';
import { toPublicUser, users } from '../../seed/users';
import { lessonsOf, mayOpen, openLesson, withoutChapters } from './lessonAccess';

const RECOMMENDED_LESSONS = 6;

export function mountLessons({ api, db }: Platform) {
  api.get('/v2/{scope}/lessons/private', (call) => ({
    results: changedSince(lessonsOf(db, call.user._id).filter(isPrivate), call),
  }));

  api.get('/v2/{scope}/lessons/private/access', ({ user }) =>
    lessonsOf(db, user._id)
      .filter(isPrivate)
      .map(({ _id }) => _id),
  );

  api.get('/v1/{scope}/lessons/catalog/:size/:page', (call) => {
    const catalogue = lessonsOf(db, call.user._id).filter((lesson) => !lesson.private);
    return { results: pageOf(changedSince(catalogue, call), call).map(withoutChapters) };
  });

  api.get('/v1/{scope}/lesson-external', ({ user }) => ({
    results: lessonsOf(db, user._id).filter(isExternal).map(withoutChapters),
    deleted: [...lessons(db).values()]
      .filter((lesson) => isExternal(lesson) && lesson.status !== 'online')
      .map(({ _id }) => _id),
  }));

  api.get('/v1/{scope}/lessons/:id', ({ user, param }) => openLesson(db, user._id, param('id')));

  api.get('/v1/{scope}/lessons/:id/chapters', ({ user, param }) => {
    const { _id, chapters } = openLesson(db, user._id, param('id'));
    return { _id, chapters };
  });

  api.get('/v1/{scope}/lessons/:id/recommandations', ({ user, param }) => {
    const lesson = openLesson(db, user._id, param('id'));
    const related = lessonsOf(db, user._id).filter((other) => other._id !== lesson._id && areRelated(lesson, other));
    return { relatedContent: { lessons: related.slice(0, RECOMMENDED_LESSONS).map(withoutChapters) } };
  });

  api.get('/v1/{scope}/lessons/:id/users', ({ user, param, query }) => {
    const lesson = openLesson(db, user._id, param('id'));
    const others = [...users(db).values()].filter(
      ({ _id, userName = '' }) =>
        _id !== user._id && userName.toLowerCase().includes(query('search') ?? '') && mayOpen(db, _id)(lesson),
    );
    // Whoever asks for nobody in particular gets a draw.
    const found = query('search') ? others : shuffle(others);
    return { results: found.slice(0, Number(query('maxResults')) || undefined).map(toPublicUser) };
  });
}

const isExternal = (lesson: Lesson) => lesson.private && lesson.useExternalResults;

const isPrivate = (lesson: Lesson) => lesson.private && !isExternal(lesson);

const areRelated = (a: Lesson, b: Lesson) =>
  a.categories?.some((id) => b.categories?.includes(id)) ||
  a._accessingTrackIds?.some((id) => b._accessingTrackIds?.includes(id));
