import { BehaviorSubject, concatMap, defer, finalize, first, type Observable } from 'rxjs';

/** For requests that write the same record: one that overtook an earlier one would be undone by it. */
export function createTurns() {
  const queue = new BehaviorSubject<readonly symbol[]>([]);

  return <T>(request: Observable<T>): Observable<T> =>
    defer(() => {
      const turn = Symbol('turn');
      queue.next([...queue.value, turn]);
      return queue.pipe(
        first(([next]) => next === turn),
        concatMap(() => request),
        finalize(() => queue.next(queue.value.filter((other) => other !== turn))),
      );
    });
}
