import type { Tip, TipsByCid } from '#/models/tips/tip';

/** Changes nothing when the slice does not hold the tip. */
export function patchTip<State extends { tips: TipsByCid }>(state: State, cid: string, fields: Partial<Tip>): State {
  const tip = state.tips[cid];
  return tip ? { ...state, tips: { ...state.tips, [cid]: { ...tip, ...fields } } } : state;
}
