/** Answers with a promise when there is something to wait for. It is asked before every move, so often more than once. */
type Farewell = () => Promise<void> | undefined;

const farewells = new Set<Farewell>();

/**
 * For a page whose content saves its work only as it is left: every move to another page waits for it. Returns what
 * ends that.
 */
export function onBeforeMove(farewell: Farewell) {
  farewells.add(farewell);
  return () => void farewells.delete(farewell);
}

/** Runs `move` once all work is saved: at once, unless a page needs a moment. */
export function moveAfterFarewells(move: () => void) {
  const waiting = [...farewells].flatMap((farewell) => farewell() ?? []);
  if (waiting.length === 0) return move();
  void Promise.all(waiting).then(move);
}
