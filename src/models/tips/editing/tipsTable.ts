/*
 * Produces the rows of the table in three steps: filter the tips, turn each into a flat row, sort
 * the rows. Each step is memoised and can be used alone; `getTipsDataTableData` chains them. A
 * separate selector lists the enabled groups that the member's tips belong to.
 */
import { type Collection, compact, indexBy, toList } from '#/models/helpers/collections';
import { sortByText } from '#/models/helpers/comparators';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import type { ById, Id } from '#/models/types';
import { enabledUserGroups } from '#/models/user/groupSelectors';
import type { UserGroup } from '#/models/user/userGroup';
import type { RootState } from '#/store/types';
import { getTipMainTitle, matchSearchValue } from '../lists/tipsMatching';
import type { Tip } from '../tip';
import type { TipsType, TipsValidationStatus } from '../tipsEnums';
import { getEditTipList } from './editList';

// The creator side's table of tips.

export type TipRow = Partial<ReturnType<typeof toRow>>;

/**
 * `actions` holds the whole tip, which has no order to sort by.
 */
type SortKey = Exclude<keyof TipRow, 'actions'>;
type Tips = Collection<Tip>;

export const getTipsDataTableData = memo(
  (
    tips: Tips,
    searchValue?: string,
    validationStatus?: TipsValidationStatus | 'all',
    tipsType?: TipsType | 'all',
    groupIds?: readonly Id[],
    defaultCreatorName?: string,
    sortKey?: SortKey,
    sortDirection?: 1 | -1,
  ) => {
    const matching = filterTipsDataTableData(tips, searchValue, validationStatus, tipsType, groupIds);
    return sortTipsDataTableData(formatTipsDataTableData(matching, defaultCreatorName), sortKey, sortDirection);
  },
);

/** A tip must be in every one of the groups. */
export const filterTipsDataTableData = memo(
  (
    tips: Tips,
    searchValue?: string,
    validationStatus?: TipsValidationStatus | 'all',
    tipsType?: TipsType | 'all',
    groupIds?: readonly Id[],
  ) =>
    toList(tips).filter(
      (tip) =>
        (groupIds ?? []).every((id) => tip._accessingUserGroupIds?.includes(id)) &&
        matchSearchValue(tip, searchValue) &&
        isWanted(tip.tipsType, tipsType) &&
        isWanted(tip.validationStatus, validationStatus),
    ),
);

/**
 * A missing tip gives an empty row, so rows keep the positions of the tips. This is why every
 * field of `TipRow` is optional.
 */
export const formatTipsDataTableData = memo((tips: Collection<Tip | undefined>, defaultCreatorName?: string) =>
  toList(tips).map((tip): TipRow => (tip ? toRow(tip, defaultCreatorName) : {})),
);

/** 1 is ascending. */
export const sortTipsDataTableData = memo((rows: readonly TipRow[], sortKey?: SortKey, sortDirection: 1 | -1 = -1) => {
  // Without a key the rows keep the order of the tips, and the very same array is returned.
  if (!sortKey) return rows;
  const direction = sortDirection === 1 ? 'ASC' : 'DESC';
  // `creator` is an object, so its display name has to be read out before it can be compared.
  if (sortKey === 'creator') return sortByText(rows, (row) => row.creator?.creatorDisplayName, direction);
  if (sortKey === 'title') return sortByText(rows, (row) => row.title, direction);
  const read = (row: TipRow) => row[sortKey] ?? '';
  // The copy matters: `sort` works in place and would reorder rows that a memo may hand out again.
  // With direction -1, dates "2" and "1" give -1 * (1 - 0) = -1, so the later one comes first.
  // Missing values were read as an empty string, hence last when descending.
  return [...rows].sort((a, b) => sortDirection * (Number(read(a) > read(b)) - Number(read(a) < read(b))));
});

/** Only the creator side's store has the organisation's groups. */
type CreatorState = RootState & { readonly memberUserGroups?: { readonly userGroups?: ById<UserGroup> } };

/** The enabled groups in which the member has tips. */
export const getTipsUserGroups = createSelector(
  [getEditTipList, (state: CreatorState) => state.memberUserGroups?.userGroups],
  (tips, groups) => {
    const enabled = indexBy(enabledUserGroups(groups), '_id');
    // The set keeps a group once however many tips share it, in the order in which the tips first
    // name it.
    const groupIds = new Set(toList(tips).flatMap((tip) => tip._accessingUserGroupIds ?? []));
    // Ids that match no enabled group find nothing here and are dropped.
    return compact([...groupIds].map((id) => enabled[id]));
  },
);

/**
 * No wanted value and `all` both let everything pass, even tips that lack the field.
 */
const isWanted = (value: string | undefined, wanted: string | undefined) =>
  !wanted || wanted === 'all' || value === wanted;

/**
 * The default name also replaces an empty display name, not just a missing one.
 */
const toRow = (tip: Tip, defaultCreatorName?: string) => ({
  actions: tip,
  key: tip._id,
  date: tip.createdAt,
  status: tip.validationStatus,
  title: getTipMainTitle(tip),
  tipsType: tip.tipsType,
  creator: { userId: tip._creatorId, creatorDisplayName: tip.creatorDisplayName || defaultCreatorName },
  videoGenerationStatus: tip.videoGenerationStatus,
});
