import type { Author } from '#/models/authors/author';
import type { Id } from '#/models/types';
import { pageOf } from '../../kit/lists';
import type { Platform } from '../../kit/platform';
import { lessonActivities, lessons } from '../../seed/lessons';
import { isPublished, tips } from '../../seed/tips';

export function mountAuthors({ api, db }: Platform) {
  api.get('/v1/{scope}/authors/:size/:page', (call) => {
    const authors = new Map<Id, Author>();
    for (const lesson of lessons(db).values()) {
      const views = lessonActivities(db).get(lesson._id)?.view ?? 0;
      for (const author of lesson.authors ?? (lesson.author ? [lesson.author] : [])) {
        const { nbLessons = 0, totalLessonsViews = 0 } = authors.get(author._id) ?? {};
        authors.set(author._id, { ...author, nbLessons: nbLessons + 1, totalLessonsViews: totalLessonsViews + views });
      }
    }
    const publishedTips = [...tips(db).values()].filter(isPublished);
    const withTips = [...authors.values()].map((author) => ({
      ...author,
      nbTips: publishedTips.filter(({ _creatorId }) => _creatorId === author._id).length,
    }));
    return { results: pageOf(withTips, call) };
  });
}
