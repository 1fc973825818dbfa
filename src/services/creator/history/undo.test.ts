import type { Subscription } from 'rxjs';
import type { Chapter } from '#/models/chapters/chapter';
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { diffPatcher } from '#/models/creator/history/diffPatcher';
import { selectAutoSaveHistory } from '#/models/creator/history/historySelectors';
import { createBackOffice } from '#test/creator/backOffice';
import { crashReports } from '#test/platform/crashReporter';
import { tentativelyRemoveDraft, updateLocalLesson } from '../editor/updateLocalLesson';
import { cleanLastSyncVersion, initLessonHistorySubscription } from './recording';
import { applyIncomingLessonChanges } from './replay';
import { redoLastChange, undoLastChange } from './undo';

const FIRE: CreatorLesson = { _id: 'fire', title: 'Fire', status: 'draft' };
const LAW: CreatorLesson = { _id: 'law', version: 4 };

let recording: Subscription;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  recording.unsubscribe();
  jest.useRealTimers();
});

function start() {
  const { dispatch, getState, actions } = createBackOffice({
    memberLesson: { lessons: { fire: FIRE, law: LAW } },
    memberUserProfile: { _id: 'ann', profile: { alias: 'Annie' } },
  });
  recording = initLessonHistorySubscription(dispatch);
  const lesson = (id = 'fire') => getState().memberLesson!.lessons[id]!;
  return {
    dispatch,
    actions,
    lesson,
    edit: (fields: Partial<CreatorLesson>, pauseMs = 1000) => {
      dispatch(updateLocalLesson({ ...lesson(fields._id), ...fields }));
      jest.advanceTimersByTime(pauseMs);
    },
    undo: () => dispatch(undoLastChange({ lessonId: 'fire' })),
    redo: () => dispatch(redoLastChange({ lessonId: 'fire' })),
    history: (id?: string) => selectAutoSaveHistory(getState(), lesson(id)),
    progress: () => actions.flatMap(({ type }) => /^LESSON_HISTORIS\w+_(START|SUCCESS|ERROR)$/.exec(type)?.[1] ?? []),
  };
}

it('makes one entry of a burst of edits, and none of edits that cancel out', () => {
  const { edit, history, progress } = start();
  edit({ rank: 1 }, 999);
  edit({ rank: 2 }, 999);
  edit({ summary: 'Run' });
  expect(progress()).toEqual(['START', 'START', 'START', 'SUCCESS']);

  edit({ rank: 3 }, 0);
  edit({ rank: 2 });
  expect(history()).toMatchObject([
    {
      _lessonId: 'fire',
      userInfos: { _id: 'ann', alias: 'Annie' },
      changes: { diffPatch: { rank: [2], summary: ['Run'] }, sourceHistoryVersion: 0, toSynchronize: true },
    },
  ]);
});

it('does not bring an undone change back with the next undo, and forgets it after an edit', () => {
  const { edit, undo, redo, lesson, actions } = start();
  edit({ rank: 1 });
  undo();
  edit({ summary: 'Run' });

  const count = actions.length;
  redo();
  expect(actions).toHaveLength(count);
  undo();
  expect(lesson()).toEqual(FIRE);
});

it('takes back the very last edit, even before its pause has ended', () => {
  const { edit, undo, redo, lesson, history } = start();
  edit({ rank: 1 });
  edit({ summary: 'Run' }, 10);
  undo();
  jest.runAllTimers();

  expect(lesson()).toEqual({ ...FIRE, rank: 1 });
  expect(history()).toHaveLength(1);
  redo();
  expect(lesson()).toEqual({ ...FIRE, rank: 1, summary: 'Run' });
});

it.each<[string, (app: ReturnType<typeof start>) => void]>([
  ['forgets its lesson', ({ dispatch }) => dispatch(cleanLastSyncVersion())],
  ['ends the recording', () => recording.unsubscribe()],
])('has an edit that was made right before the editor %s', (_, leave) => {
  const app = start();
  app.edit({ rank: 1 }, 10);
  leave(app);
  expect(app.history()).toHaveLength(1);
});

it('keeps apart the histories of two lessons that are edited in turn', () => {
  const { edit, history } = start();
  edit({ rank: 1 }, 10);
  edit({ _id: 'law', summary: 'Obey' });

  expect(history('fire').map(({ changes }) => changes.diffPatch)).toEqual([{ rank: [1] }]);
  expect(history('law').map(({ changes }) => changes.diffPatch)).toEqual([{ summary: ['Obey'] }]);
});

it('starts the history of a new lesson after its first edit', () => {
  const { edit, history } = start();
  edit({ _id: 'new', rank: 1 });
  edit({ _id: 'new', rank: 2 });
  expect(history('new').map(({ changes }) => changes.diffPatch)).toEqual([{ rank: [1, 2] }]);
});

it('reports an edit that cannot be recorded, and makes up for it with the next', () => {
  const { edit, history, progress } = start();
  const circle: { self?: object } = {};
  circle.self = circle;
  edit({ rank: 1, sharedAccess: circle });
  edit({ sharedAccess: true });

  expect(progress()).toEqual(['START', 'ERROR', 'START', 'SUCCESS']);
  expect(crashReports).toHaveLength(1);
  expect(history()[0]?.changes.diffPatch).toEqual({ rank: [1], sharedAccess: [true] });
});

it.each([
  ['Fire', 'saved'],
  ['', 'draft'],
])('makes a draft with the title "%s" %s', (title, status) => {
  const { dispatch, edit, lesson } = start();
  edit({ title });
  dispatch(tentativelyRemoveDraft('fire'));
  expect(lesson().status).toBe(status);
});

it('applies changes from elsewhere in their order, and leaves out whole the one that does not fit', () => {
  const { dispatch, actions } = start();
  const misfit = { lastUpdate: 2, diffPatch: diffPatcher.diff({ chapters: [{}] }, { rank: 1, chapters: [] }) };
  const renamed = (lastUpdate: number, title: string) => ({
    lastUpdate,
    diffPatch: diffPatcher.diff(FIRE, { ...FIRE, title }),
  });
  dispatch(
    applyIncomingLessonChanges({
      lessonId: 'fire',
      incomingChanges: [renamed(3, 'Last'), null, misfit, renamed(1, 'First')],
    }),
  );

  const lesson = { ...FIRE, title: 'Last' };
  expect(actions[0]).toEqual({ type: 'APPLY_LESSON_PATCHES', originalLesson: FIRE, lesson });
  expect(crashReports).toEqual([expect.objectContaining({ level: 'error', data: misfit }), expect.any(Error)]);
});

describe('beside a colleague', () => {
  const receive = (app: ReturnType<typeof start>, fields: Partial<CreatorLesson>) => {
    const diffPatch = diffPatcher.diff(app.lesson(), { ...app.lesson(), ...fields });
    app.dispatch(applyIncomingLessonChanges({ lessonId: 'fire', incomingChanges: [{ lastUpdate: 1, diffPatch }] }));
  };

  it.each([
    ['an edit', 1000],
    ['an edit that still waits', 10],
  ])("undoes %s, and leaves the colleague's change", (_, pauseMs) => {
    const app = start();
    app.edit({ rank: 1 }, pauseMs);
    receive(app, { summary: 'Run' });
    app.edit({ title: 'Fire!' });
    app.undo();
    expect(app.lesson()).toEqual({ ...FIRE, rank: 1, summary: 'Run' });
    app.undo();
    expect(app.lesson()).toEqual({ ...FIRE, summary: 'Run' });
  });

  const [a, b, c] = [{ _id: 'a', points: 1 }, { _id: 'b' }, { _id: 'c', points: 1 }] as const;

  it.each<[string, Chapter[], Chapter[], Chapter[], Chapter[], Chapter[]?]>([
    ['an added chapter', [a], [a, b], [c, a, b], [c, a]],
    ['an added chapter next to theirs', [a], [a, b], [a, c, b], [a, c], [a, b, c]],
    ['a removed chapter', [a, b], [a], [c, a], [c, a, b]],
    ['moved chapters', [a, b], [b, a], [c, b, a], [c, a, b]],
    ['a changed chapter', [{ _id: 'a' }], [a], [c, a], [c, { _id: 'a' }]],
    ['a chapter in front of theirs', [b], [a, b], [a, { ...b, name: 'Exits' }], [{ ...b, name: 'Exits' }]],
  ])('takes back %s, wherever it stands now', (_, before, after, beside, undone, redone = beside) => {
    const app = start();
    app.edit({ chapters: before });
    app.edit({ chapters: after });
    receive(app, { chapters: beside });
    app.undo();
    expect(app.lesson().chapters).toEqual(undone);
    app.redo();
    expect(app.lesson().chapters).toEqual(redone);
  });

  const [x, y] = [{ name: 'x' }, { name: 'y' }] as unknown as [Chapter, Chapter];

  it.each([
    ['a chapter on which they have worked since', [a], [a, b], [a, { ...b, name: 'Exits' }]],
    ['what has no id, and may be another by now', [x, y], [y], [{ ...y, points: 1 }]],
  ])('leaves %s', (_, before, after, beside) => {
    const app = start();
    app.edit({ chapters: before });
    app.edit({ chapters: after });
    receive(app, { chapters: beside });
    for (const step of [app.undo, app.redo]) {
      step();
      expect(app.lesson().chapters).toEqual(beside);
      // The lesson is made again from its history, where the colleague's work needs what it was done on.
      expect(app.history()).toHaveLength(2);
    }
  });

  it('passes over a change of a chapter that is gone', () => {
    const app = start();
    app.edit({ rank: 1 });
    app.edit({ chapters: [{ _id: 'a', name: 'Exits' }] });
    app.edit({ chapters: [{ _id: 'a', name: 'Ways out' }] });
    receive(app, { chapters: [] });
    for (let step = 0; step < 3; step++) app.undo();
    expect(app.lesson()).not.toHaveProperty('rank');
    expect(crashReports).not.toEqual([]);
  });
});
