import type { TouchScrollService } from './touchScroll';

export const touchScroll = { canBeDisabled: true, preventWhile: () => () => {} } satisfies TouchScrollService;
