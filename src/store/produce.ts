import { Immer } from 'immer';

/**
 * Immer without freezing: some slices hold functions and view references, and walking thousands of lessons to
 * freeze them would cost more than merging them. For merges of many records, plain copies are faster still.
 */
export const { produce } = new Immer({ autoFreeze: false });
