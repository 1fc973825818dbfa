import type { EditionData } from '#/models/launch/mergeDefaultConfigWithAppConfig';
import { deployment, ownerMemberId } from './settings';

const loginColors = { loginColor: '#22488A', createColor: '#C22B2D', passwordColor: '#F2C14E' };

const loginButtons = {
  insiderLoginButtonHeight: 100,
  outsiderLoginButtonHeight: 100,
  insiderStyle: {},
  insiderLoginButtonStyle: {},
  insiderLoginButtonTextStyle: {},
  alternateInsiderLoginButtonStyle: {},
  alternateInsiderLoginButtonTextStyle: {},
  outsiderStyle: {},
  outsiderLoginButtonStyle: {},
  outsiderLoginButtonTextStyle: {},
};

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
] as const;

const inAllSizes = (url: string | undefined) =>
  url ? ['original', 'small', 'site-low-res', 'mobile', 'site'].map((type) => ({ type, url })) : [];

/** What the app shows until the server has sent the organisation's current configuration. */
export const editionConfig: EditionData = {
  appConfig: { appName: 'kelvora-webapp-pro', appFlavour: 'kelvora-tavrello', appDisplayName: 'Tavrello' },

  overrides: {
    loginConfig: {
      allowOutsiderLogin: false,
      cguOnLoginPage: false,
      alternateInternalLogin: {},
      alternateLogins: [],
      validateFields: [],
      ...loginColors,
      ...loginButtons,
      samlLoginUrl: deployment.samlLoginUrl,
      oauthLoginUrl: deployment.oauthLoginUrl,
      webAppUrl: deployment.webAppUrl,
    },
  },

  memberConfig: {
    _id: deployment.memberConfigId,
    _memberId: ownerMemberId,
    securityLevel: 'NONE',
    support: { email: deployment.supportEmail, hasSupportEmail: true },

    socialLearningConfig: {
      ugcConfig: {
        ugcEnabled: true,
        tipsTypeConfig: [
          { tipType: 'information', isTipTypeEnabled: true, requireValidation: true, _restrictedUserGroupIds: [] },
          { tipType: 'tips', isTipTypeEnabled: false, requireValidation: false, _restrictedUserGroupIds: [] },
        ],
        interactionsConfig: { enableComment: true, enableReactions: true, enableSeeReactions: true },
      },
      feedConfig: {
        _restrictedAccessUserGroupIds: [],
        tipsTypeConfig: [
          {
            tipType: 'information',
            isTipTypeEnabled: true,
            requireValidation: true,
            _restrictedUserGroupIds: [deployment.informationGroupId],
          },
          { tipType: 'tips', isTipTypeEnabled: true, requireValidation: false, _restrictedUserGroupIds: [] },
        ],
        mainFeedEnabled: true,
        userCommunityCreationAllowed: false,
        groupsCanBeCommunities: true,
      },
      contentSharingConfig: { enabled: true },
      profilesConfig: {},
    },

    design: {
      name: deployment.name,
      baseline: deployment.baseline,
      baseline_i18n: [],
      message: 'Bienvenue sur votre espace de formation !',
      translations: [],

      mainColor: '#003780',
      mainColorText: '#f8f8ff',
      secondaryColor: '#e0001b',
      secondaryColorText: '#f8f8ff',
      highContrast: { mainHighContrastColor: '#000000', mainHighContrastColorText: '#FFFFFF' },

      svgLogo: '',
      companyLogo: inAllSizes(deployment.logoUrl),
      homeBannerImage: inAllSizes(deployment.homeBannerUrl),
      emailBannerImage: [],
      icoFilePath: deployment.iconUrl,
      backgroundImageUrl: deployment.backgroundImageUrl,
      whiteBrandAppConfig: {
        smallPhoneVisuals: [],
        bigPhoneVisuals: [],
        tabletVisuals: [],
        icon: [],
        logo: [],
        notificationIcon: [],
        homePageGif: [],
      },

      memberOptions: [
        'enterprise',
        'user-statistics',
        'barcode-scan',
        'beta-stats',
        'team-manager',
        'podcast',
        'scratch-card',
        'timeline',
        'tips',
      ],
      profileEditionConfig: { editableFields: ['alias', 'photo'] },
      devices: {},
      offlineCacheSize: 300,
      videoSettings: { autoPlay: true },
      isSelfAccountDisablingEnabled: false,

      catalogDisabled: false,
      rankingDisabled: false,
      suggestQuizzDisabled: false,
      displayLessonAuthor: false,
      canUserShareCapsules: true,
      doesExternalResourceAutoCreateLesson: false,

      isLiveModuleEnabled: false,
      liveCreationInAppEnabled: false,
      liveCreationInAppGroupRestrictions: [],

      forumDisabled: false,
      isFluxEnabled: true,
      debugFlux: false,
      areUsersAllowedTocreateGroups: false,
      isTipsModuleEnabled: true,
      tipsCreationRequireModerationGroupList: [],
      tipsRequireValidation: true,
      tipsOnlyAllowedInCommunities: false,

      loginPage: { ...loginColors, ...loginButtons, alternateLogins: [] },
      menuItems: MENU.map((name) => ({ name, isVisibleConditions: [], hidden: false })),
      homeConfig: {
        lessonCarousel: {
          active: true,
          position: 1,
          blocList: ['lesson-most-view', 'lesson-best-rating', 'lesson-featured'],
        },
        catalog: {
          active: true,
          position: 2,
          maxElementCountOnLargeScreen: 10,
          maxElementCountOnSmallScreen: 6,
          thumbnail: [],
        },
        authors: { active: false, position: 3, orderMode: 'bestRating' },
        tracks: { active: true, position: 4 },
        tips: { active: false, position: 5, tipsWidgetGroupRestrictions: [] },
        interactions: { active: false, position: 5 },
        recommendedTracks: { active: true },
        rankingSmall: { active: true },
        globalStatsSmall: { active: true },
        authorSmall: { active: false },
        lessonFeatured: { active: false },
        currentLiveSessions: { active: false },
      },
    },
  },
};
