import { getUgcConfig, isUgcEnabled } from '#/models/design/selectors';
import type { Id } from '#/models/types';
import { selectUserGroups } from '#/models/user/groupSelectors';
import type { RootState } from '#/store/types';

/** Whether the organisation lets this learner post tips of at least one type. */
export const canUserPostAnyTipsGlobally = (state: RootState) =>
  isUgcEnabled(state) &&
  !!getUgcConfig(state)?.tipsTypeConfig?.some(
    (rule) => rule.isTipTypeEnabled && appliesToUser(state, rule._restrictedUserGroupIds),
  );

const appliesToUser = (state: RootState, groupIds: readonly Id[] | undefined) =>
  !groupIds?.length || groupIds.some((id) => id in selectUserGroups(state));
