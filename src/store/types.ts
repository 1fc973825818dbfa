import type { Observable } from 'rxjs';
import type { ApiResponse } from '#/services/request/types';
import type { sliceReducers } from './sliceReducers';
import type { UnsentWork } from './unsentWork';

type SliceReducers = typeof sliceReducers;

export type SliceName = keyof SliceReducers;

export type Slices = { readonly [Name in SliceName]: ReturnType<SliceReducers[Name]> };

export type RootState = Slices & { readonly unsentWork: readonly UnsentWork[] };

export type Thunk<Result = void> = (dispatch: AppDispatch, getState: GetState) => Result;

/** A thunk that prepares a request. Nothing is sent until its stream is subscribed to. */
export type RequestThunk<Body = unknown> = Thunk<Observable<ApiResponse<Body>>>;

export type GetState = () => RootState;

/** An action of a type that some slice reduces must have the shape which that slice expects. */
export type AppDispatch = {
  <Result>(thunk: Thunk<Result>): Result;
  <const Action extends { type: string }>(action: Action & ExpectedShape<Action['type']>): Action;
};

export type AppStore = {
  readonly dispatch: AppDispatch;
  readonly getState: GetState;
  readonly subscribe: (listener: () => void) => () => void;
};

type SliceAction = Parameters<SliceReducers[SliceName]>[1];

type ActionsOfType<Type, Action = SliceAction> = Action extends { type: infer Known }
  ? Type extends Known
    ? Action
    : never
  : never;

type ExpectedShape<Type> = [ActionsOfType<Type>] extends [never] ? unknown : ActionsOfType<Type>;
