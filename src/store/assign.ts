/** The state with these fields set: the same object when it already has their values. */
export function assign<State extends object>(state: State, fields: NoInfer<Partial<State>>): State {
  const names = Object.keys(fields) as (keyof State)[];
  return names.every((name) => state[name] === fields[name]) ? state : { ...state, ...fields };
}
