/*
 * Checks the configuration's selectors against small hand-made states, both with and without a
 * configuration. One table covers the simple selectors, calling them by name. Separate tests
 * follow for the rules that combine several inputs: forms for new users, group mappings, home
 * widgets, menu entries and types of tips.
 */
import { stateActingWith, stateWith } from '#test/creator/backOffice';
import type { CreatorState } from '../creatorState';
import * as general from './configSelectors';
import type { CreatorConfig, GroupMappingCase } from './creatorConfig';
import * as design from './designSelectors';
import { findMatchingUsersFromGroupMappings } from './groupMappings';
import * as home from './homeWidgets';
import * as integrations from './integrations';
import * as systems from './learningSystems';
import * as login from './loginSelectors';
import { filterMenuItemsByProfile, selectNewMenuItems } from './menu';
import * as social from './socialLearning';
import * as tipTypes from './tipTypes';

/**
 * One object lets the table name a selector as text, and keyof makes a misspelt name a type error.
 * A name exported by two modules would resolve to the later one.
 */
const SELECTORS = { ...general, ...design, ...home, ...integrations, ...systems, ...login, ...social };

const stateOf = (data: CreatorConfig) => stateWith({ memberConfig: { data } });
/**
 * An enabled type of tip. Without group ids the list is empty, which leaves the type open to every
 * group.
 */
const on = (tipType: string, ..._restrictedUserGroupIds: string[]) => ({
  tipType,
  isTipTypeEnabled: true,
  _restrictedUserGroupIds,
});

// The columns are the selector, its result without a configuration, a configuration, and the
// result for that. Many rows hold a value that a careless fallback would get wrong: an offline
// cache of 0 stays 0, whereas a login duration of 0 gives the default of 3,600,000.
it.each<[keyof typeof SELECTORS, withoutSlice: unknown, CreatorConfig, unknown]>([
  ['getLangConfig', 'en', { locale: '' }, 'en'],
  ['getSecurityConfigType', 'none', { content: { securityLevel: 'SECURE' } }, 'SECURE'],
  ['isMergeAccountEnabled', false, { mergeAccount: { enabled: null } }, null],
  ['isExternalResourcesSessionSyncEnabled', false, { jobs: [{ type: 'action' }, { type: 'session' }] }, true],
  ['getSupportEmail', '', { support: { email: 'ask Bob' } }, null],
  ['getSupportEmail', '', { support: { email: 'help@acme.example' } }, 'help@acme.example'],
  ['getCustomDomain', undefined, { customLogin: { customDomain: '', samlConfig: { customDomain: 'b' } } }, 'b'],
  ['extDataMapping', [], { customLogin: {} }, undefined],
  ['selectCriteriaFields', null, { customLogin: {} }, {}],
  ['selectFieldDefinitionMap', {}, { customLogin: { fieldsDefinitions: [{ name: 'a' }] } }, { a: { name: 'a' } }],
  ['isWbt', false, { customLogin: { type: 'wbt-ldap' } }, true],
  ['getCrossKnApiKey', '', { customLogin: { crossKnInfos: { apiKey: 'key' } } }, 'key'],
  ['getLrsConfig', {}, { lrsConfig: { lrsUrl: 'not of this slice' } }, {}],
  ['isOpenAIIntegrationEnabled', true, { integration: { openAi: { enabled: false } } }, false],
  ['getCacheValue', 300, { design: { offlineCacheSize: 0 } }, 0],
  ['getVideoAutoplaySetting', true, { design: { videoSettings: { autoPlay: false } } }, false],
  ['homePageInitialRouteName', 'Content', { design: null }, 'Content'],
  ['isQuizzSuggestionsDisabled', true, { design: { suggestQuizzDisabled: false } }, false],
  ['isCatalogActive', true, { design: { catalogDisabled: 'false' } }, true],
  ['isCatalogActive', true, { design: { catalogDisabled: true } }, false],
  ['getDeviceType', 'mixed', { design: { devices: { type: 'shared' } } }, 'shared'],
  ['setUserIdentificationInactivityTime', 3_600_000, { design: { devices: { needLoginDuration: 0 } } }, 3_600_000],
  ['setUserDisconnectInactivityTime', 600_000, { design: { devices: { needIdentityCheckDuration: 5 } } }, 5],
  ['getSocialLearningConfig', {}, { socialLearningConfig: null }, null],
  ['hasCommentsEnabled', false, { socialLearningConfig: null }, false],
])('%s is %j without a configuration, and for %j is %j', (name, withoutSlice, config, expected) => {
  // The selectors return different types, so the cast reduces them to one signature that can be
  // called.
  const select = SELECTORS[name] as (state: CreatorState) => unknown;
  const state = stateOf(config);

  expect(select(stateWith())).toEqual(withoutSlice);
  expect(select(state)).toEqual(expected);
  // Two calls on one state must give the same object, not just an equal one. A selector that built
  // a fresh list or map each time would pass the line above and fail here.
  expect(select(state)).toBe(select(state));
});

it('prefers the department’s form for new users', () => {
  const form = (name: string) => ({ userCreationConfig: { fields: [{ name }] } });
  const slices = { memberConfig: { data: form('badge') } };
  // The organisation's form is the same in both states; only the acting user's department differs.
  const inSales = stateActingWith({}, slices, { creatorGroup: { _id: 'sales', config: form('region') } });

  expect(login.selectUserCreationConfigFields(stateWith(slices))).toEqual([{ name: 'badge' }]);
  expect(login.selectUserCreationConfigFields(inSales)).toEqual([{ name: 'region' }]);
});

it('finds the users who meet every condition of some case, each once', () => {
  const users = [{ city: 'Oslo', job: 'cook' }, { city: 'Oslo' }, { city: 'Rome', job: 'cook' }];
  // Builds one case with a condition for each attribute, so all the given values must match. An
  // empty object gives a case without conditions.
  const where = (values: Record<string, string>): GroupMappingCase => ({
    _id: 'case',
    conditions: Object.entries(values).map(([attributeName, value]) => ({
      _id: attributeName,
      type: 'checkAttributeValue',
      attributeName,
      acceptedValues: [value],
    })),
  });
  const matching = (...cases: GroupMappingCase[]) => findMatchingUsersFromGroupMappings(users, cases);

  expect(matching()).toEqual(users);
  // A case without conditions selects nobody, in contrast to the line above, where there is no
  // case at all.
  expect(matching(where({}))).toEqual([]);
  expect(matching(where({ city: 'Oslo', job: 'cook' }))).toEqual([users[0]]);
  // The first user meets both cases yet appears once, and the order of the users is kept.
  expect(matching(where({ job: 'cook' }), where({ city: 'Oslo' }))).toEqual(users);
});

it('reads the home’s widgets', () => {
  const both = { lessonCarousel: { active: true }, lessonFeatured: { active: true } };
  // The second home replaces the carousel with an empty object, so only the featured lesson is
  // still active.
  expect([both, { ...both, lessonCarousel: {} }, undefined].map(home.getLessonBlocDisplayMode)).toEqual([
    'extended',
    'condensed',
    'none',
  ]);
  // An empty home shows its tracks, but a tracks entry without an active flag hides them, as does
  // a missing home.
  expect([undefined, {}, { tracks: {} }].map(home.getTrackListDisplayMode)).toEqual([false, true, false]);
});

it('offers the menu entries that are missing, and those that the options allow', () => {
  // Starts from the default entries without options and drops the first, so 'main' is the one that
  // the stored menu lacks.
  const stored = selectNewMenuItems([]).slice(1);
  const added = selectNewMenuItems(stored, true, true);
  const withTips = stateWith({ memberUserProfile: { options: ['tips'] } });

  // Turning both options on adds two more default entries; the ones already stored are not offered
  // again.
  expect(added).toEqual(['main', 'TipsEditList', 'LiveSessionList'].map((name) => ({ name, hidden: true })));
  // This organisation has the tips option only, so the live entry, which is last, goes.
  expect(filterMenuItemsByProfile(added, withTips)).toEqual(added.slice(0, 2));
});

describe('the types of tips', () => {
  it.each([
    ['tips', [], false],
    ['tips', ['tips'], true],
    ['', [], false],
    ['question', [], true],
  ])('with "%s" on and the options %j give access: %s', (type, options, expected) => {
    // A single type is enabled, so the result depends on that type alone: 'tips' also needs the
    // option of that name, 'question' needs none, and an empty type never counts.
    const data = { socialLearningConfig: { ugcConfig: { ugcEnabled: true, tipsTypeConfig: [on(type)] } } };
    expect(social.hasAccessToSomeTips(stateWith({ memberConfig: { data }, memberUserProfile: { options } }))).toBe(
      expected,
    );
  });

  // Publishing is open for 'tips' and 'information' only. The feed's entry for 'question' is
  // therefore dropped, 'information' gets a default entry because the feed has none, and 'tips'
  // keeps its own entry with the group 'red'.
  it('are offered in the feed only where users may publish them', () => {
    expect(
      tipTypes.getDefaultFeedTipsTypeConfigs({
        tipsTypeList: tipTypes.getAllowedTipsTypeList({ hasOptionTips: true }),
        ugcTipsTypeConfig: [on('tips'), on('information'), { tipType: 'question' }],
        feedTipsTypeConfig: [on('question'), on('tips', 'red')],
      }),
    ).toEqual([tipTypes.createDefaultFeedTipTypeConfig('information'), on('tips', 'red')]);
  });

  // For the group 'red', 'tips' is closed because it names only 'blue', 'question' is open because
  // it names no group, and 'information' is closed because it is disabled although it names 'red'.
  it('are open to a group that they name, or when they name none', () => {
    const entries = [on('tips', 'blue'), on('question'), { ...on('information', 'red'), isTipTypeEnabled: false }];
    expect(entries.map(({ tipType }) => tipTypes.groupHasAccessToTipsType(entries, 'red', tipType))).toEqual([
      false,
      true,
      false,
    ]);
    // Here only the groups matter: the disabled 'information' stays in the list, and just the
    // entry for 'blue' is left out.
    expect(tipTypes.createGroupTipsTypeConfigByUgcAccess(entries, 'red')).toEqual(entries.slice(1));
  });
});
