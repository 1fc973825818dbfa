/** Dispatched once at start-up, with the slices as they were last written to the device. */
export const REHYDRATE = 'persist/REHYDRATE';

/** The restore action as one slice sees it. What an older version wrote may lack any field. */
export type RehydrateAction<Name extends string, State> = {
  type: typeof REHYDRATE;
  payload: { readonly [Key in Name]?: Partial<State> };
};
