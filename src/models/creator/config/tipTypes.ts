import type { TipsTypeConfig } from '#/models/design/memberConfig';
import { indexBy, toList } from '#/models/helpers/collections';
import { DEFAULT_TIPS_TYPE_CONFIGS, TIPS_TYPE } from '#/models/tips/tipsEnums';
import type { Id, Maybe } from '#/models/types';

type Entries = Maybe<readonly TipsTypeConfig[]>;

export const orDefaultTipTypes = (entries: Entries) => (entries?.length ? entries : DEFAULT_TIPS_TYPE_CONFIGS);

export const someTipsTypeConfigEnabled = (entries: Entries) => toList(entries).some((entry) => entry.isTipTypeEnabled);

export const createTipsTypeConfigIndex = (entries: Entries) => indexBy(entries, 'tipType');

export const getAllowedTipsTypeList = ({ hasOptionTips }: { hasOptionTips?: boolean }) => [
  TIPS_TYPE.INFORMATION,
  TIPS_TYPE.QUESTION,
  ...(hasOptionTips ? [TIPS_TYPE.TIPS] : []),
];

export const createDefaultUGCTipTypeConfig = (tipType: string): TipsTypeConfig => ({
  tipType,
  _restrictedUserGroupIds: [],
  requireValidation: false,
  isTipTypeEnabled: false,
});

export const createDefaultFeedTipTypeConfig = createDefaultUGCTipTypeConfig;

type Form = { tipsTypeList?: Maybe<readonly string[]>; ugcTipsTypeConfig?: Entries };

/** One entry for each type of the list: the stored one, or a new one. */
export function getDefaultUGCTipsTypeConfigs({ tipsTypeList, ugcTipsTypeConfig }: Form) {
  const stored = createTipsTypeConfigIndex(ugcTipsTypeConfig);
  return toList(tipsTypeList).map((type) => stored[type] ?? createDefaultUGCTipTypeConfig(type));
}

/** The same for the feed, which offers only the types that users may publish. */
export function getDefaultFeedTipsTypeConfigs({
  feedTipsTypeConfig,
  ...form
}: Form & { feedTipsTypeConfig?: Entries }) {
  const stored = createTipsTypeConfigIndex(feedTipsTypeConfig);
  return getDefaultUGCTipsTypeConfigs(form)
    .filter((entry) => entry.isTipTypeEnabled)
    .map(({ tipType }) => stored[tipType] ?? createDefaultFeedTipTypeConfig(tipType));
}

/** An entry that names no group allows all of them. */
export const allowsGroup = ({ _restrictedUserGroupIds: ids }: TipsTypeConfig, groupId: Id) =>
  !ids?.length || ids.includes(groupId);

export const isUserGroupInAnyUgcTipType = (entries: Entries, groupId: Id) =>
  toList(entries).some((entry) => entry.isTipTypeEnabled && allowsGroup(entry, groupId));

export const groupHasAccessToTipsType = (entries: Entries, groupId: Maybe<Id>, tipType: Maybe<string>) =>
  toList(entries).some(
    (entry) => groupId && tipType && entry.tipType === tipType && entry.isTipTypeEnabled && allowsGroup(entry, groupId),
  );

/** The entries that are open to all, and those that name the group, even when they are switched off. */
export const createGroupTipsTypeConfigByUgcAccess = (entries: Entries, groupId: Id) =>
  toList(entries).filter(({ _restrictedUserGroupIds: ids, isTipTypeEnabled }) =>
    ids?.length ? ids.includes(groupId) : isTipTypeEnabled,
  );
