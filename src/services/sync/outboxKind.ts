import { type Observable, throwError } from 'rxjs';
import type { RootState, Thunk } from '#/store/types';

export type PendingSend = {
  readonly record?: unknown;
  readonly request: Observable<unknown>;
  /** The lesson, tip or discussion whose records must reach the server in their order. */
  readonly subject: string | undefined;
};

type Kind<Pending> = {
  readonly pending: (state: RootState) => readonly Pending[] | Readonly<Record<string, Pending>>;
  /** Its success action takes the record out of its outbox. */
  readonly send: (record: Pending) => Thunk<Observable<unknown>>;
  readonly subject?: (record: Pending) => string | null | undefined;
};

/** Kinds whose records are only sent once these lists have brought in their newest copies. */
export type SharedKinds = { readonly kinds: readonly Thunk<PendingSend[]>[]; readonly lists: readonly NewestCopies[] };

export type NewestCopies = {
  readonly fetch: () => Thunk<Observable<unknown>>;
  /** Before a send, where less than the whole list will do. */
  readonly fetchWaiting?: () => Thunk<Observable<unknown>>;
  readonly getWaiting: (state: RootState) => readonly unknown[];
  /** It is long, and what changes within the next minute is sent without a new one. */
  readonly servesLaterChanges?: true;
};

/** Makes the thunk that gathers the requests of one kind of pending record. */
export const outboxKind =
  <Pending>({ pending, send, subject }: Kind<Pending>): Thunk<PendingSend[]> =>
  (dispatch, getState) => {
    // A damaged record fails alone, or at worst with its kind.
    try {
      return Object.values<Pending>(pending(getState())).map((record) => {
        try {
          return { record, request: dispatch(send(record)), subject: subject?.(record) ?? undefined };
        } catch (error) {
          return failWith(error);
        }
      });
    } catch (error) {
      return [failWith(error)];
    }
  };

const failWith = (error: unknown): PendingSend => ({ request: throwError(() => error), subject: undefined });
