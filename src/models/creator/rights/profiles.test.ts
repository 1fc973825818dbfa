/*
 * Compares the ready-made profiles with a table that has one row for a set of rights and one
 * column for a profile. A row is expanded into dotted paths, the profile built by
 * `getAuthorisationProfileList` is flattened into the same kind of paths, and the two flat objects
 * must match. The later tests cover the list of profiles, the tips option and the builders that
 * return a single family.
 */
import { isRecord } from '#/models/helpers/shapes';
import { buildAnimationRights, buildEditionRights, getAuthorisationProfileList } from './profiles';

/**
 * Marks a right that the profile does not carry at all. `toEqual` treats an undefined property
 * like a missing one, so this cell matches an absent key, while N demands an explicit false.
 */
const _ = undefined;
const [Y, N] = [true, false];

// biome-ignore format: a table
const RIGHTS: [rights: string, ...byProfile: unknown[]][] = [
  //                                                       admin  deputy teacherConceptor contentCreator statistics
  ['editionRights: enabled',                               Y,     Y,     Y,               Y,             N],
  ['editionRights: lessons.own.validation',                N,     N,     N,               Y,             N],
  ['editionRights: lessons.all lessons.featuredDate',      Y,     Y,     Y,               N,             N],
  ['editionRights: lessons.translation.all',               Y,     Y,     _,               _,             _],
  ['editionRights: lessons.translation.own',               _,     _,     Y,               Y,             _],
  ['editionRights: lessons.translation.none',              _,     _,     _,               _,             Y],
  ['editionRights: categories.create categories.edit',     Y,     Y,     N,               N,             N],
  ['editionRights: config.creatorGroups',                  Y,     Y,     _,               _,             _],
  ['editionRights: config.authorisations',                 Y,     Y,     _,               _,             _],
  ['editionRights: config.design config.userFullData',     Y,     N,     _,               _,             _],
  ['editionRights: config.ITIntegration',                  Y,     N,     _,               _,             _],
  ['editionRights: tips.all',                              Y,     Y,     N,               N,             N],

  ['diffusionRights: enabled accessAll accessAllTracks',   Y,     Y,     Y,               Y,             N],
  ['diffusionRights: publishToCatalog',                    Y,     Y,     N,               N,             _],
  ['diffusionRights: manageAll canCreate notifyAll',       Y,     Y,     Y,               N,             N],
  ['diffusionRights: outputs.scorm outputs.web',           Y,     Y,     Y,               Y,             N],
  ['diffusionRights: outputs.application',                 Y,     Y,     Y,               Y,             N],
  ['diffusionRights: manageAllTracks canCreateTrack',      Y,     Y,     N,               N,             N],
  ['diffusionRights: accessingGroupIds managingGroupIds',  [],    [],    [],              [],            []],
  ['diffusionRights: notifyGroupsIds',                     [],    [],    [],              [],            []],
  ['diffusionRights: accessingTrackIds managingTrackIds',  [],    [],    [],              [],            []],

  ['animationRights: enabled',                             Y,     Y,     Y,               Y,             N],
  ['animationRights: forum.edit forum.view',               'all', 'all', 'ownCapsules',   'ownCapsules', 'none'],
  ['animationRights: notifications.edit',                  'all', 'all', 'all',           'none',        'none'],
  ['animationRights: notifications.view',                  'all', 'all', 'all',           'none',        'none'],
  ['animationRights: campaign.edit campaign.view',         'all', 'all', 'none',          'none',        'none'],
  ['animationRights: live.edit',                           'all', 'all', _,               _,             _],
  ['animationRights: recommendedTracks.enabled',           Y,     Y,     N,               N,             N],
  ['animationRights: reward.canEditCertificates',          Y,     Y,     N,               N,             N],
  ['animationRights: reward.canEditBadges',                Y,     Y,     N,               N,             N],

  ['statisticsRights: enabled',                            Y,     Y,     Y,               Y,             Y],
  ['statisticsRights: global users tracks',                'all', 'all', 'all',           'none',        'all'],
  ['statisticsRights: capsules',                           'all', 'all', 'all',           'own',         'all'],
];

/**
 * The order is that of the table's columns, because a name's index picks its cell. It is also the
 * order of the keys that the list returns, which a test below compares.
 */
const NAMES = ['admin', 'deputy', 'teacherConceptor', 'contentCreator', 'statistics'] as const;

it.each(NAMES)('gives %s the rights of the table, and no other', (name) => {
  // Each path in a row shares the row's cell. For contentCreator, index 3, the row of `lessons.all
  // lessons.featuredDate` gives `editionRights.lessons.all` and
  // `editionRights.lessons.featuredDate`, both false.
  const expected = RIGHTS.flatMap(([rights, ...byProfile]) => {
    const [family, keys] = rights.split(': ');
    return keys!.split(' ').map((key) => [`${family}.${key}`, byProfile[NAMES.indexOf(name)]]);
  });
  // The option is on so that the `tips.all` row has something to match.
  const profile = getAuthorisationProfileList({ hasOptionTips: true })[name];

  // The comparison works both ways: a right that a profile grants or refuses without a row in the
  // table fails as well.
  expect(Object.fromEntries(flatten(profile))).toEqual(Object.fromEntries(expected));
});

it('has no administrator in a department, and nothing on tips without the option', () => {
  expect(Object.keys(getAuthorisationProfileList({}))).toEqual(NAMES);
  // `slice(1)` drops admin, the first name, and the others keep their order.
  expect(Object.keys(getAuthorisationProfileList({ hasCreatorGroup: true }))).toEqual(NAMES.slice(1));
  // Searching the serialised list finds the key in any profile and at any depth.
  expect(JSON.stringify(getAuthorisationProfileList({}))).not.toContain('tips');
});

it('builds one family: the deputy’s for an unknown name, and without the design when asked', () => {
  // `constructor` is inherited by plain objects, so looking the name up by index would find a
  // function instead of falling back to the deputy.
  expect(buildAnimationRights('constructor')).toEqual(buildAnimationRights('deputy'));
  expect(buildEditionRights('admin', true).config).toMatchObject({ design: false, ITIntegration: true });
  // This profile has no `config` of its own, so the result holds the design switch alone.
  expect(buildEditionRights('contentCreator', true).config).toEqual({ design: false });
});

/**
 * Values that are not records become leaves, and the empty id lists must be among them for their
 * rows to match. `{ lessons: { all: true } }` gives one pair, `lessons.all` with true.
 */
const flatten = (value: unknown, path: string[] = []): [string, unknown][] =>
  isRecord(value)
    ? Object.entries(value).flatMap(([key, child]) => flatten(child, [...path, key]))
    : [[path.join('.'), value]];
