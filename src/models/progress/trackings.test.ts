import type { Chapter } from '#/models/chapters/chapter';
import type { TodoTask } from '#/models/chapters/pageContents';
import { seedId } from '#dev-server/kit/ids';
import { attempt } from '#test/fixtures/progress';
import type { TaskTracking } from './lessonActive';
import { canAccessNextContent, getScormData, updateScormContent } from './trackings';

const [chapterId, pageId] = [seedId('chapter'), seedId('page')];
const tasks = [{ guid: 'badge' }, { guid: 'tour', optional: true }];

test.each<[string, TodoTask[], TaskTracking[], boolean]>([
  ['its compulsory task is done', tasks, [{ guid: 'badge', done: true }], true],
  [
    'that task is unticked again',
    tasks,
    [
      { guid: 'badge', done: false },
      { guid: 'tour', done: true },
    ],
    false,
  ],
  ['its tasks are optional and untouched', tasks.slice(1), [], false],
  ['it has no tasks', [], [], true],
])('whether a to-do page can be left when %s', (_name, pageTasks, tasksTracking, canLeave) => {
  const chapter: Chapter = {
    _id: chapterId,
    contentPages: [{ _id: pageId, type: 'todo-list', todoList: { tasks: pageTasks } }],
  };
  const record = attempt({ todoListTrackings: [{ _chapterId: chapterId, _contentPageId: pageId, tasksTracking }] });

  expect(canAccessNextContent({ chapters: [chapter] }, record, 0, 1)).toBe(canLeave);
  expect(canAccessNextContent({ chapters: [chapter] }, record, 0, 0)).toBe(true);
  expect(canAccessNextContent({ chapters: [chapter] }, { ...record, achieved: 100 }, 0, 1)).toBe(true);
});

test('each SCORM page keeps the last value at each path', () => {
  const [first, second] = [{ _id: chapterId }, { _id: pageId }];
  let record = updateScormContent(attempt(), first, ['score', 'scaled'], '40');
  record = updateScormContent(record, second, ['completion'], 'incomplete');
  record = updateScormContent(record, first, ['score', 'max'], '100');
  record = updateScormContent(record, first, ['score', 'scaled'], '80');

  expect(record.scormTrackings).toHaveLength(2);
  expect(getScormData(record, first)).toMatchObject({ _chapterId: chapterId, score: { scaled: '80', max: '100' } });
});
