/*
 * Builds a lookup, keyed by id, that holds the configuration of one organisation: its contact
 * details, terms, social features and app design. The larger parts are constants further down, and
 * the callback given to `table` reads them when it runs. It must therefore not run before the
 * module has finished loading, or those constants would still be uninitialised. `structuredClone`
 * gives each run its own copy of the nested settings, so a change made to a row does not reach the
 * constants. It also means that the settings must stay plain data, since cloning a function
 * throws.
 */
import type { Design } from '#/models/design/design';
import type { MemberConfig, SocialLearningConfig } from '#/models/design/memberConfig';
import { byId, table } from '../kit/database';
import { MEMBER_CONFIG_ID, OWNER_MEMBER_ID, TOS_VERSION } from './organisation';
import { picture } from './pictures';

/** The organisations, by the id of their configuration. */
export const configs = table(() =>
  byId<MemberConfig>([
    {
      _id: MEMBER_CONFIG_ID,
      _memberId: OWNER_MEMBER_ID,
      companyName: 'Dornel',
      securityLevel: 'NONE',
      support: { email: 'academy@dornel.example', hasSupportEmail: true },
      nativeAppsInfos: { buildParams: { appConfig: { appDisplayName: 'Tavrello' } } },
      tosVersion: TOS_VERSION,
      tosContent: TERMS,
      socialLearningConfig: structuredClone(SOCIAL_LEARNING),
      design: structuredClone(DESIGN),
    },
  ]),
);

/**
 * The blank lines and numbered headings are part of the string. The contact address in the last
 * clause is typed out here and again in `support.email`, so change both together.
 */
const TERMS = `Welcome to the Dornel Academy. These terms say what you can expect from it, and what we expect from you.

1. Your account

Your account is yours alone. Keep your password to yourself, and tell us at once if you think that somebody else has used it.

2. What we record

We record the lessons that you follow, your answers, your points and the time that you spend learning. Your manager sees your progress. Your colleagues see your name and your points in the rankings.

3. What you publish

Tips and comments are read by your colleagues. Be courteous, and publish nothing that is confidential or that belongs to somebody else. We may remove what breaks this rule.

4. The lessons

The lessons belong to Dornel or to their authors. They are meant for your own training, and are not to be passed on outside the firm.

5. Your rights

You may ask to see, correct or erase your data at any time, by writing to academy@dornel.example.`;

/** Somebody looks at a video before it goes online. */
const TIP_TYPES = ['information', 'question', 'tips'].map((tipType) => ({
  tipType,
  isTipTypeEnabled: true,
  requireValidation: tipType === 'tips',
  _restrictedUserGroupIds: [],
}));

/**
 * Both lists of tip types are the same array, in which only 'tips' has `requireValidation` set.
 * `structuredClone` keeps that sharing inside a copy: changing an entry in place under `ugcConfig`
 * also changes it under `feedConfig`.
 */
const SOCIAL_LEARNING: SocialLearningConfig = {
  ugcConfig: {
    ugcEnabled: true,
    tipsTypeConfig: TIP_TYPES,
    interactionsConfig: { enableComment: true, enableReactions: true, enableSeeReactions: true },
  },
  feedConfig: {
    mainFeedEnabled: true,
    groupsCanBeCommunities: true,
    userCommunityCreationAllowed: false,
    tipsTypeConfig: TIP_TYPES,
    _restrictedAccessUserGroupIds: [],
  },
  contentSharingConfig: { enabled: true },
  profilesConfig: { enabled: true },
};

/**
 * The order here is the order of `menuItems`. `DESIGN` turns each name into an entry that is not
 * hidden and has no visibility conditions.
 */
const MENU = [
  'main',
  'Rankings',
  'Progression',
  'Forum',
  'BattleList',
  'TipsEditList',
  'TeamManagement',
  'SuggestContent',
  'LiveSessionList',
  'Settings',
  'Scanner',
  'AuthorList',
];

/**
 * Evaluated once, on loading, so `MENU` has to be declared above it. `TERMS` may be written
 * anywhere in the module, because only the callback reads it.
 */
const DESIGN: Design = {
  name: 'Dornel',
  message: 'Welcome to your learning space!',
  baseline: 'Five minutes a day',
  mainColor: '#003780',
  mainColorText: '#f8f8ff',
  secondaryColor: '#e0001b',
  secondaryColorText: '#f8f8ff',
  highContrast: { mainHighContrastColor: '#000000', mainHighContrastColorText: '#FFFFFF' },
  companyLogo: picture('organisation/logo', ['original', 'mobile', 'site']),
  homeBannerImage: picture('organisation/banner'),

  memberOptions: [
    'enterprise',
    'user-statistics',
    'barcode-scan',
    'beta-stats',
    'team-manager',
    'podcast',
    'scratch-card',
    'timeline',
    'report-comments',
    'tips',
  ],
  profileEditionConfig: { editableFields: ['alias', 'photo'] },
  isSelfAccountDisablingEnabled: true,
  devices: {},
  offlineCacheSize: 300,
  videoSettings: { autoPlay: true },
  canUserShareCapsules: true,
  isTipsModuleEnabled: true,
  isFluxEnabled: true,
  isLiveModuleEnabled: true,
  liveCreationInAppEnabled: true,

  menuItems: MENU.map((name) => ({ name, hidden: false, isVisibleConditions: [] })),
  displayLessonAuthor: true,
  homeConfig: {
    lessonFeatured: { active: true },
    lessonCarousel: { active: true, blocList: ['lesson-most-view', 'lesson-best-rating'] },
    tracks: { active: true },
    currentLiveSessions: { active: true },
    tips: { active: true },
    catalog: { active: true },
    authorSmall: { active: true },
    globalStatsSmall: { active: true },
    rankingSmall: { active: true },
  },
};
