import type { JoinTabs } from './tabs';

export const joinTabs = (async () => undefined) satisfies JoinTabs;
