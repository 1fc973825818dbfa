/*
 * Runs hasSawAllLastActions on states with a main feed and one community, `sales`. Each loaded
 * feed holds a single action, whose id is compared with the last one seen there.
 */
import { stateWith } from '#test/catalogueFixtures';
import { hasSawAllLastActions } from './seen';
import type { ActionsByFeed } from './timelineAction';

const feedOf = (_id: string) => [{ _id, actionType: 'auto-ranking' } as const];

// `former` has an action that was never seen, but it is not among the groups, so the answer stays
// true.
test.each<[string, ActionsByFeed, Record<string, string>, boolean]>([
  ['nothing is loaded', {}, {}, true],
  ['nothing was ever seen', { mainFeed: feedOf('2') }, {}, false],
  ['the newest was seen', { mainFeed: feedOf('2') }, { mainFeed: '2' }, true],
  ['a community has news', { mainFeed: feedOf('2'), sales: feedOf('3') }, { mainFeed: '2', sales: '1' }, false],
  ['a former community has news', { mainFeed: feedOf('2'), former: feedOf('3') }, { mainFeed: '2' }, true],
])('when %s', (_, actionsByFeed, lastActionSeenByFeed, isAllSeen) => {
  const state = stateWith({
    timelineActions: { actionsByFeed, lastActionSeenByFeed },
    userGroups: { userGroups: { sales: { _id: 'sales', fluxCommunity: true } } },
  });
  expect(hasSawAllLastActions(state)).toBe(isAllSeen);
});
