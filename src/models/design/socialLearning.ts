import type { RootState } from '#/store/types';
import { getUgcConfig } from './selectors';

export const areCommentsAllowed = (state: RootState) => Boolean(getUgcConfig(state)?.interactionsConfig?.enableComment);
