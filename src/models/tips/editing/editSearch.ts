import { type Collection, toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import { normalizeText } from '#/models/helpers/search';
import type { Tip } from '../tip';
import { getTipTitle } from '../tipContent';

/** `search` must be normalised already. Its namesake in `tipsMatching.ts` takes what was typed. */
export const matchSearchValue = (tip: Tip | undefined, search?: string) =>
  !search || normalizeText(getTipTitle(tip)).includes(search);

export const selectTipsFromSearch = memo((tips: Collection<Tip>, search?: string) =>
  search ? toList(tips).filter((tip) => matchSearchValue(tip, normalizeText(search))) : toList(tips),
);
