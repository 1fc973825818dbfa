import type { Thunk } from '#/core/store/types';
import type { PendingSend } from './outboxKind';

export const KINDS: readonly Thunk<PendingSend[]>[] = [];
