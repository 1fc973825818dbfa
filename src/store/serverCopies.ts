import type { Reducer } from 'redux';
import { DROP_SERVER_COPIES } from './ActionTypes';
import { joinOutboxes, readOutboxes } from './outboxes';
import type { SliceName, Slices } from './types';

type Fields = Readonly<Record<string, unknown>>;

/** What no request would bring back, besides the outboxes. Everything else is a copy of the server's. */
const OWN: { readonly [Name in SliceName]?: 'whole' | readonly (keyof Slices[Name])[] } = {
  // This launch and this device
  appParams: 'whole',
  appEvents: 'whole',
  appContextNatif: 'whole',
  files: 'whole',
  offlineFiles: 'whole',
  // The session
  session: 'whole',
  userProfile: ['_id', 'token', 'acceptedTosVersionsLocal'],
  // A drill that is under way
  revision: 'whole',
};

/** The way out of a state that cannot be drawn: after `DROP_SERVER_COPIES` the next load fetches everything anew. */
export function droppingServerCopies(reduceSlices: Reducer<Slices>): Reducer<Slices> {
  return (state, action) => {
    if (!state || action.type !== DROP_SERVER_COPIES) return reduceSlices(state, action);

    const empty = reduceSlices(undefined, action);
    const slices = (Object.keys(empty) as SliceName[]).map((name) => {
      const own = OWN[name] ?? [];
      if (own === 'whole') return [name, state[name]];
      const slice: Fields = state[name];
      const kept = own.map((field) => [field, slice[field]]);
      return [name, { ...empty[name], ...Object.fromEntries(kept) }];
    });
    return joinOutboxes(Object.fromEntries(slices), readOutboxes(state));
  };
}
