import type { UnknownAction } from 'redux';
import type { Design } from '#/models/design/design';
import type { MemberConfig } from '#/models/design/memberConfig';
import { INIT_DESIGN } from '#/store/ActionTypes';
import { buildReducers } from '#/store/buildReducers';
import { REHYDRATE } from '#/store/rehydrate';
import { reject, resolve } from '#/store/requestActions';
import type { RootState } from '#/store/types';
import { seedId } from '#dev-server/kit/ids';

const reducer = buildReducers();

/** The whole state of a fresh store after these actions. */
export const stateAfter = (...actions: UnknownAction[]) =>
  continueWith(reducer(undefined, { type: 'init' }), ...actions);

export const continueWith = (state: RootState, ...actions: UnknownAction[]) =>
  actions.reduce((current, action) => reducer(current, action), state);

/** What a fresh store makes of this state once it has been written and read back. */
export const afterRestart = (state: object) =>
  stateAfter({ type: REHYDRATE, payload: JSON.parse(JSON.stringify(state)) });

export const started = (type: string, data?: unknown) => ({ type, payload: data, originalData: data });

export const answered = (type: string, payload?: unknown, originalData?: unknown) => ({
  type: resolve(type),
  payload,
  originalData,
});

export const failed = (type: string, originalData?: unknown) => ({
  type: reject(type),
  payload: { status: 500, message: 'HTTP 500', isNetworkError: true },
  originalData,
});

export const configOf = (name: string, fields?: Partial<MemberConfig>): MemberConfig => ({
  _id: seedId(`config:${name}`),
  _memberId: seedId(`member:${name}`),
  ...fields,
});

export const withDesign = (design: Partial<Design>) => ({ type: INIT_DESIGN, design: { ...configOf('own'), design } });
