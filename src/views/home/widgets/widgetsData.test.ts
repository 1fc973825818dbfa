import type { Design } from '#/models/design/design';
import { aLesson, byId, holding, idOf, type StateChanges, stateWith } from '#test/catalogueFixtures';
import { continueWith, withDesign } from '#test/stateAfter';
import { WIDGETS_DATA } from './widgetsData';

const SWITCHES =
  'catalog rankingSmall globalStatsSmall authorSmall recommendedTracks tips lessonFeatured currentLiveSessions';
const ALL_ON: Partial<Design> = {
  isLiveModuleEnabled: true,
  homeConfig: {
    ...Object.fromEntries(SWITCHES.split(' ').map((name) => [name, { active: true }])),
    lessonCarousel: { active: true, blocList: ['lesson-most-view'] },
  },
};

const CONTENT: StateChanges = {
  ...holding([aLesson('featured', { featuredDate: '2999-01-01T00:00:00Z' })]),
  lessonSession: { lessonSessions: byId({ _id: idOf('session'), _lessonId: idOf('featured'), hasLive: true }) },
};

test.each<[string, Partial<Design>, StateChanges, string]>([
  ['no configuration', {}, CONTENT, 'my-lessons trackLargeList'],
  ['an entry that is not active', { homeConfig: { tracks: {} } }, CONTENT, 'my-lessons'],
  [
    'everything on, and nothing to show',
    { ...ALL_ON, rankingDisabled: 'true' },
    {},
    'my-lessons lessonTabsViewer catalogCategories authorSmall globalStatsSmall trackLargeList',
  ],
  [
    'everything on',
    ALL_ON,
    CONTENT,
    'liveSessions my-lessons lessonFeatured lessonTabsViewer catalogCategories authorSmall globalStatsSmall rankingSmall trackLargeList',
  ],
])('the widgets of a home with %s', (_, design, content, expected) => {
  const state = continueWith(stateWith(content), withDesign(design));
  const shown = Object.entries(WIDGETS_DATA).filter(([, { selector }]) => selector(state));
  expect(shown.map(([name]) => name).join(' ')).toBe(expected);
});
