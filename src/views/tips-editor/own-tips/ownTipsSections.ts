/*
 * Describes the groups into which the member's tips are split, as data that the section list walks
 * through. Adding an entry to the array is enough to show another group while browsing.
 */
import type { TextKey } from '#/i18n/translate';
import {
  getDraftTipsListSortedByUpdateAt,
  getNeedValidationTipsSortedByUpdateAt,
  getRefusedTipsSortedByUpdateAt,
  getValidatedTipsSortedByUpdateAt,
} from '#/models/tips/editing/editList';
import type { Tip } from '#/models/tips/tip';

export type OwnTipsSection = {
  readonly labelKey: TextKey;
  readonly color: string;
  /**
   * Takes the whole mixed list and returns this group's share. The groups should not overlap,
   * because the list uses each tip's `cid` as a row key.
   */
  readonly select: (tips: readonly Tip[]) => Tip[];
  readonly isDraft?: boolean;
};

/**
 * Exported separately because selection mode shows this group alone.
 */
export const DRAFT_SECTION: OwnTipsSection = {
  labelKey: 'global-user:tipsEdit.list.draftListLabel',
  color: '#11A4DA',
  select: getDraftTipsListSortedByUpdateAt,
  isDraft: true,
};

/** In the order in which they are shown. */
export const OWN_TIPS_SECTIONS: readonly OwnTipsSection[] = [
  DRAFT_SECTION,
  {
    labelKey: 'global-user:tipsEdit.list.needValidationListLabel',
    color: '#F5A623',
    select: getNeedValidationTipsSortedByUpdateAt,
  },
  {
    labelKey: 'global-user:tipsEdit.list.validatedListLabel',
    color: '#2AAB67',
    select: getValidatedTipsSortedByUpdateAt,
  },
  {
    labelKey: 'global-user:tipsEdit.list.refusedListLabel',
    color: '#F67280',
    select: getRefusedTipsSortedByUpdateAt,
  },
];
