import { deepFreeze, stateWith } from '#test/creator/backOffice';
import { diffPatcher } from './diffPatcher';
import type { ILessonHistoryEntry, LessonChange } from './historyEntry';
import {
  getFirstUnPatch,
  groupByProductionVersion,
  remainingSynchronizeOperations,
  selectAutoSaveHistory,
} from './historySelectors';

describe('a delta', () => {
  /** A capital is the element of that letter, changed. */
  const listOf = (letters: string) => deepFreeze([...letters].map((text) => ({ _id: text.toLowerCase(), text })));

  it('is taken back whatever was added, removed, moved and changed at once', () => {
    const arrangements = (letters: string, length: number): string[] =>
      length === 0
        ? ['']
        : [
            '',
            ...[...letters].flatMap((first) =>
              arrangements(letters.replace(first, ''), length - 1).map((rest) => first + rest),
            ),
          ];

    const before = listOf('abcd');
    for (const letters of arrangements('ABCDxyz', 5)) {
      const after = listOf(letters);
      const delta = deepFreeze(diffPatcher.diff(before, after));
      const steps = { letters, redone: diffPatcher.patch(before, delta), undone: diffPatcher.unpatch(after, delta) };
      expect(JSON.stringify(steps)).toBe(JSON.stringify({ letters, redone: after, undone: before }));
    }
  });

  it('follows an element with an id, and matches the others by their position', () => {
    expect(diffPatcher.diff(listOf('ab'), listOf('ba'))).toEqual({ _t: 'a', _1: ['', 0, 3] });
    expect(diffPatcher.diff([{ text: 'a' }], [{ text: 'b' }])).toEqual({ _t: 'a', 0: { text: ['a', 'b'] } });
    expect(diffPatcher.diff(listOf('ab'), listOf('ab'))).toBeUndefined();
  });

  it.each([
    ['xabc', 'xac'],
    ['cba', 'ca'],
    ['ac', 'ac'],
  ])('removes what it names also where others have made %s of the list', (now, left) => {
    const delta = diffPatcher.diff({ chapters: listOf('abc') }, { chapters: listOf('ac') });
    expect(diffPatcher.patch({ chapters: listOf(now) }, delta)).toEqual({ chapters: listOf(left) });
  });

  it('removes a copy that has kept its id, and not the original', () => {
    const [original, copy] = [{ _id: 'a' }, { _id: 'a', text: 'copy' }];
    const delta = diffPatcher.diff([original, copy], [original]);
    expect(diffPatcher.patch([original, copy], delta)).toEqual([original]);
  });

  it('is refused by a value that lacks what it changes', () => {
    const delta = diffPatcher.diff({ chapters: listOf('ab') }, { chapters: listOf('aB') });
    expect(() => diffPatcher.patch({ chapters: listOf('a') }, delta)).toThrow('does not fit');
    expect(() => diffPatcher.patch({}, delta)).toThrow('does not fit');
  });
});

describe('the history', () => {
  const entry = (_id: string, sourceHistoryVersion: number, fields?: Partial<LessonChange>): ILessonHistoryEntry => ({
    _lessonId: 'lesson',
    changes: { _id, sourceHistoryVersion, diffPatch: {}, lastUpdate: 10, ...fields },
  });
  const entries = [
    entry('published', 2),
    entry('second', 3, { creationDate: 5, lastUpdate: 99 }),
    entry('first', 3, { lastUpdate: 1, toSynchronize: true, toUpdate: true }),
    entry('dropped', 3, { archived: true, deleted: true }),
    entry('undone last', 3, { archived: true }),
    entry('undone first', 3, { archived: true }),
  ];

  it('has two stacks for the lesson’s version', () => {
    const state = stateWith({ memberLesson: { lessons: {}, autosave: { data: { lesson: entries } } } });
    const lesson = { _id: 'lesson', version: 3 };

    expect(selectAutoSaveHistory(state, lesson)).toEqual([entries[1], entries[2]]);
    expect(getFirstUnPatch(state, lesson)?._id).toBe('undone last');
    expect(remainingSynchronizeOperations(state, 'lesson')).toBe(2);
  });

  it('is grouped under the versions that it led to', () => {
    expect(groupByProductionVersion([], entries, 3)).toEqual({ unpublished: entries, combination: [] });
    expect(groupByProductionVersion([{ version: 2 }, { version: 3 }], entries, 3)).toEqual({
      productionVersions: [
        { version: 3, autosave: [entries[0]] },
        { version: 2, autosave: [] },
      ],
      unpublished: entries.slice(1),
    });
  });
});
