import type { TodoList } from '#/models/chapters/pageContents';
import type { ById } from '#/models/types';
import type { TaskTracking } from './lessonActive';

/** The tasks as they are shown: in a fixed sequence each waits for the one before, else the done ones sink. */
export function arrangeTasks({ tasks = [], previousTaskMustBeDone }: TodoList, ticks: ById<TaskTracking>) {
  const isDone = (index: number) => Boolean(ticks[tasks[index]?.guid ?? '']?.done);
  const lines = tasks.map((task, index) => ({
    task,
    isDone: isDone(index),
    isLocked: Boolean(previousTaskMustBeDone) && index > 0 && !isDone(index - 1),
  }));
  return previousTaskMustBeDone ? lines : lines.sort((a, b) => Number(a.isDone) - Number(b.isDone));
}
