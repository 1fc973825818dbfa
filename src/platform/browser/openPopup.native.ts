import type { OpenPopup } from './openPopup';

export const openPopup = undefined satisfies OpenPopup | undefined;
