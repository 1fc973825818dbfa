import type { RootState } from '#/core/store/types';
import { getUgcConfig } from './selectors';

export const areCommentsAllowed = (state: RootState) => Boolean(getUgcConfig(state)?.interactionsConfig?.enableComment);
