import { act } from '@testing-library/react-native';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { initStore } from '#/store/initStore';
import { describeStack, mountNavigationTree } from '#test/navigationTree';
import { getNavigationState } from '../navigationService';
import type { TipsEditParams } from '../routes/routeParams';
import { goToEditTips } from './tipsEditor';

test.each([
  ['tips', 'AddVideoTimeline'],
  ['information', 'EditTipsInformation'],
  ['question', 'EditTipsQuestion'],
] as const)('a new tip of the type "%s" is stored, once, and opens in %s', (tipsType, editor) => {
  const store = initStore();
  mountNavigationTree(store);
  const editedCid = () => (getNavigationState()!.routes[1]!.params as TipsEditParams).tipsCid;

  act(() => store.dispatch(goToEditTips({ tipsType, sourceUserGroupId: 'group' })));
  const tipsCid = editedCid();
  expect(describeStack()).toBe(`Home TipsEdit[${editor}]`);
  expect(getCurrentEditedTip(store.getState(), tipsCid)).toMatchObject({ tipsType, _accessingUserGroupIds: ['group'] });

  act(() => store.dispatch(goToEditTips({ tipsCid })));
  expect(editedCid()).toBe(tipsCid);
});
