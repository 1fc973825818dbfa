import type { ReadText } from './readText';

export const readText = ((answer) => answer.text()) satisfies ReadText;

export const FETCH_AWAITS_BODY = true;
