import type { AppDispatch, GetState, RootState } from '#/store/types';
import type { Database } from '#dev-server/kit/database';
import type { Device } from './device';
import type { Random } from './random';

/** One of the things that a learner makes: how it is made, and where to look for it afterwards. */
export type Kind = {
  /** Makes a record or changes one, as a screen would, and notes in the ledger what must come of it. */
  make(scene: Scene): void;
  /** The key and the form of each record that the server has. `keys` are those of the ledger. */
  onServer(db: Database, keys: readonly string[]): (readonly [key: string, form: unknown])[];
  inOutbox(state: RootState): string[];
};

export type Scene = {
  readonly dispatch: AppDispatch;
  readonly getState: GetState;
  readonly run: Device['run'];
  readonly random: Random;
  readonly ledger: Ledger;
  /** A word that no other step has. */
  readonly word: string;
  /** This step is to make something that the server refuses for good. */
  readonly isDoomed: boolean;
};

/** Without a `form`, the record was taken back, or was about what is gone: nobody must have it. */
export type Entry = { readonly form?: unknown; readonly isRefused: boolean };

export type Ledger = ReturnType<typeof createLedger>;

/** What the learner did. Forms are never read back from the store, so a store that forgets cannot hide it. */
export function createLedger() {
  const pages = new Map<Kind, Map<string, Entry>>();
  const of = (kind: Kind) => pages.get(kind) ?? pages.set(kind, new Map()).get(kind)!;

  return {
    of,
    count: () => [...pages.values()].reduce((total, { size }) => total + size, 0),
    note: (kind: Kind, key: string, form: unknown, isRefused: boolean) => void of(kind).set(key, { form, isRefused }),
    /** For a record that grows: its form is the list of all the words that went into it. */
    append(kind: Kind, key: string, word: string, isRefused: boolean) {
      const words = (of(kind).get(key)?.form ?? []) as string[];
      of(kind).set(key, { form: [...words, word], isRefused });
    },
  };
}

/** Goes through `subjects` as the storm goes on, coming back to the last few again and again. */
export const pickSubject = <T>({ random, ledger }: Scene, subjects: readonly T[]) =>
  random.pickRecent(subjects.slice(0, 1 + ledger.count() / 13))!;

export const inStepOrder = (words: readonly string[]) =>
  [...words].sort(new Intl.Collator('en', { numeric: true }).compare);
