import type { Category } from '#/models/categories/category';
import { indexBy } from '#/models/helpers/collections';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { Track } from '#/models/tracks/track';
import { buildReducers } from '#/store/buildReducers';
import type { RootState, SliceName } from '#/store/types';
import { seedId } from '#dev-server/kit/ids';

// Each record is known by a name, which is its title and gives its id.

export const idOf = seedId;
export const idsOf = (...names: string[]) => names.map((name) => idOf(name));

export const aLesson = (title: string, fields?: Partial<Lesson>): Lesson => ({ _id: idOf(title), title, ...fields });

export const aTrack = (title: string, fields?: Partial<Track>): Track => ({ _id: idOf(title), title, ...fields });

export const aCategory = (name: string, ...parents: string[]): Category => ({
  _id: idOf(name),
  name,
  _parentIds: idsOf(...parents),
});

export const progressIn = (lesson: string, fields?: Partial<LessonActive>): LessonActive => ({
  _lessonId: idOf(lesson),
  achieved: 0,
  ...fields,
});

export const byId = <T extends { _id: string }>(...records: T[]) => indexBy(records, '_id');

export const byLesson = (...records: LessonActive[]) => indexBy(records, '_lessonId');

export const names = (records: readonly { title?: string; name?: string }[] | undefined) =>
  records?.map(({ title, name }) => title ?? name);

/** For what a server may send although the types rule it out, such as `null` in any field. */
export const fromServer = <T>(value: unknown): T => JSON.parse(JSON.stringify(value));

export type StateChanges = { [Name in SliceName]?: Partial<RootState[Name]> };

/** `base`, or the initial state, with these fields of its slices replaced. */
export function stateWith(changes: StateChanges, base = buildReducers()(undefined, { type: 'init' })): RootState {
  const known: Record<string, object | null> = base;
  const slices = Object.entries<object | null>(changes).map(([name, fields]) => [name, { ...known[name], ...fields }]);
  return { ...base, ...Object.fromEntries(slices) };
}

export const holding = (lessons: Lesson[], records: LessonActive[] = []): StateChanges => ({
  lessonsPrivate: { lessonsPrivate: byId(...lessons) },
  lessonsActive: { lessonsActive: byLesson(...records) },
});
