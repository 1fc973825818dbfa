import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import { getCompulsoryField } from '#/models/design/selectors';
import { isEmpty } from '#/models/helpers/collections';
import type { IntegrationTypes } from '#/models/launch/integrationTypes';
import { getIntegrationType } from '#/models/launch/selectors';
import { getUserGroupsStatus, selectUserGroups } from '#/models/user/groupSelectors';
import type { RootState } from '#/store/types';

/** Launches on one lesson or track, which a learner may follow without belonging to any group. */
const OPEN_WITHOUT_GROUP: IntegrationTypes = [
  'sco-lesson',
  'sco-lesson-standalone',
  'sco-track',
  'sco-track-standalone',
  'web-capsule-locked',
  'web-track-locked',
];

/** Only an answer without groups means that there is none. */
export function getGroupAccess(state: RootState): 'granted' | 'loading' | 'failed' | 'no-group' {
  if (!isEmpty(selectUserGroups(state)) || OPEN_WITHOUT_GROUP.includes(getIntegrationType(state))) return 'granted';
  const { fetchConfigLoading, hasFetchConfigs, hasFetchConfigsFailed } = state.appContext;
  if (!getCurrentOwnerMemberId(state) && !hasFetchConfigs) {
    return hasFetchConfigsFailed && !fetchConfigLoading ? 'failed' : 'loading';
  }
  const hasConfigRequestEnded = hasFetchConfigs || hasFetchConfigsFailed;
  const status = getUserGroupsStatus(state);
  if (status === 'loading' || !hasConfigRequestEnded) return 'loading';
  return status === 'loading-error' ? 'failed' : 'no-group';
}

/** An empty answer is an answer. */
export const hasUnansweredCompulsoryField = (state: RootState) =>
  !!getCompulsoryField(state)?.some((field) => !('userInput' in field));
