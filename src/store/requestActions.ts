import type { RequestError } from '#/services/request/types';

/** The three actions of one request. `Data` is what its sender passed to find its own record again. */
export type RequestActions<Type extends string, Body = unknown, Data = undefined> =
  StartAction<Type, Data> | SuccessAction<Type, Body, Data> | FailureAction<Type, Data>;

export type StartAction<Type extends string, Data = undefined> = WithData<Data> & {
  type: Type;
  cid?: string | null;
} & (undefined extends Data ? { payload?: Data } : { payload: Data });

export type SuccessAction<Type extends string, Body = unknown, Data = undefined> = WithData<Data> & {
  type: `${Type}_RESOLVED`;
  payload: Body;
  cid?: string | null;
};

type FailureAction<Type extends string, Data = undefined> = WithData<Data> & {
  type: `${Type}_REJECTED`;
  payload: RequestError;
};

type WithData<Data> = undefined extends Data ? { originalData?: Data } : { originalData: Data };

export const resolve = <Type extends string>(type: Type) => `${type}_RESOLVED` as const;

export const reject = <Type extends string>(type: Type) => `${type}_REJECTED` as const;

/** The app-wide loading flag, and nothing else, spells its failure this way. */
export const rejectLoading = <Type extends string>(type: Type) => `${type}_REJECT` as const;
