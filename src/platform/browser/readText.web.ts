import type { ReadText } from './readText';

// Read directly, the megabytes of a full load would hold up the page for as long as they take to arrive.
export const readText = (async (answer) => (await answer.blob()).text()) satisfies ReadText;

export const FETCH_AWAITS_BODY = false;
