import type { IntegrationTypes } from '#/core/launch/integrationTypes';
import { getIntegrationType } from '#/core/launch/selectors';
import type { RootState } from '#/core/store/types';
import { getCompulsoryField } from '#/models/design/selectors';
import { isEmpty } from '#/models/helpers/collections';
import { getUserGroupsStatus, selectUserGroups } from '#/models/user/groupSelectors';

/** Launches on one lesson or track, which a learner may follow without belonging to any group. */
const OPEN_WITHOUT_GROUP: IntegrationTypes = [
  'sco-lesson',
  'sco-lesson-standalone',
  'sco-track',
  'sco-track-standalone',
  'web-capsule-locked',
  'web-track-locked',
];

export function getGroupAccess(state: RootState): 'granted' | 'loading' | 'no-group' {
  if (!isEmpty(selectUserGroups(state)) || OPEN_WITHOUT_GROUP.includes(getIntegrationType(state))) return 'granted';
  const { hasFetchConfigs, hasFetchConfigsFailed } = state.appContext;
  const hasConfigRequestEnded = hasFetchConfigs || hasFetchConfigsFailed;
  return getUserGroupsStatus(state) === 'loading' || !hasConfigRequestEnded ? 'loading' : 'no-group';
}

/** An empty answer is an answer. */
export const hasUnansweredCompulsoryField = (state: RootState) =>
  !!getCompulsoryField(state)?.some((field) => !('userInput' in field));
