import type { Id, Translations, TypedImage } from '#/models/types';

/** How an organisation's app looks, and which of its features are on. Colours are CSS colour texts. */
export type Design = DesignColors & DesignBranding & DesignSwitches & DesignLayout;

export const DEFAULT_DESIGN: Design = {
  mainColor: '#00b1d0',
  mainColorText: '#ffffff',
  secondaryColor: '#2AAB67',
  secondaryColorText: '#ffffff',
  thirdColor: '#f0c816',
  thirdColorText: '#ffffff',
  highContrast: { mainHighContrastColor: '#00b1d0', mainHighContrastColorText: '#2AAB67' },
};

type DesignColors = {
  readonly mainColor: string;
  /** For text drawn on the main colour. */
  readonly mainColorText: string;
  readonly secondaryColor: string;
  readonly secondaryColorText: string;
  readonly thirdColor?: string;
  readonly thirdColorText?: string;
  /** Replaces the main pair for a learner who asks for it. */
  readonly highContrast?: { readonly mainHighContrastColor?: string; readonly mainHighContrastColorText?: string };
};

type DesignBranding = {
  readonly name?: string;
  readonly message?: string;
  readonly baseline?: string;
  readonly baseline_i18n?: Translations;
  /** A list as the platform sends it, by locale in the launch's own configuration. */
  readonly translations?: readonly DesignTranslation[] | Readonly<Record<string, DesignTranslation['value']>>;
  readonly companyLogo?: readonly TypedImage[];
  readonly homeBannerImage?: readonly TypedImage[];
  readonly emailBannerImage?: readonly TypedImage[];
  /** Also the home banner, where there is no `homeBannerImage`. */
  readonly backgroundImageUrl?: string;
  readonly icoFilePath?: string;
  readonly svgLogo?: string;
  readonly avatarQuestionSvg?: string;
  readonly img?: string;
  readonly catalog?: { readonly thumbnail?: readonly TypedImage[] };
  readonly whiteBrandAppConfig?: Readonly<Record<string, readonly TypedImage[]>>;
};

type DesignLayout = {
  readonly homeConfig?: HomeConfig;
  readonly defaultHomeRoute?: { readonly name?: string };
  readonly menuItems?: readonly DesignMenuItem[];
  readonly loginPage?: Readonly<Record<string, unknown>>;
};

type DesignSwitches = {
  readonly memberOptions?: readonly string[];
  readonly rankingDisabled?: boolean | string;
  readonly suggestQuizzDisabled?: boolean | string;
  readonly catalogDisabled?: boolean;
  readonly forumDisabled?: boolean;
  readonly displayLessonAuthor?: boolean;
  readonly canUserShareCapsules?: boolean;
  readonly isLiveModuleEnabled?: boolean;
  readonly liveCreationInAppEnabled?: boolean;
  readonly liveCreationInAppGroupRestrictions?: readonly Id[];
  readonly isTipsModuleEnabled?: boolean;
  readonly isFluxEnabled?: boolean;
  readonly debugFlux?: boolean;
  readonly tipsRequireValidation?: boolean;
  readonly tipsOnlyAllowedInCommunities?: boolean;
  readonly tipsCreationGroupRestrictions?: readonly Id[] | null;
  readonly tipsCreationRequireModerationGroupList?: readonly Id[];
  readonly areUsersAllowedTocreateGroups?: boolean;
  readonly doesExternalResourceAutoCreateLesson?: boolean;
  readonly isSelfAccountDisablingEnabled?: boolean;
  readonly devices?: DevicesConfig;
  /** In megabytes. The learner's own setting wins. */
  readonly offlineCacheSize?: number;
  readonly videoSettings?: { readonly autoPlay?: boolean };
  /** Which of "alias" and "photo" a learner may change. */
  readonly profileEditionConfig?: { readonly editableFields?: readonly string[] };
};

/** Interface texts that the organisation words in its own way. */
export type DesignTranslation = { readonly locale: string; readonly value: Readonly<Record<string, unknown>> };

export type HomeConfig = Readonly<Record<string, HomeWidgetConfig | undefined>>;

type HomeWidgetConfig = {
  readonly active?: boolean;
  readonly position?: number;
  readonly blocList?: readonly string[];
  readonly tipsWidgetGroupRestrictions?: readonly Id[];
  readonly maxElementCountOnLargeScreen?: number;
  readonly maxElementCountOnSmallScreen?: number;
  readonly thumbnail?: readonly TypedImage[];
  readonly orderMode?: string;
};

/** An entry of the drawer. Those named "custom" bring their own label and link. */
export type DesignMenuItem = {
  readonly name: string;
  readonly hidden?: boolean;
  readonly isVisibleConditions?: readonly unknown[];
  readonly label?: string;
  readonly link?: string;
  readonly _blank?: boolean;
  readonly icon?: string;
};

type DeviceType = 'personal' | 'shared' | 'mixed';

/** Durations are in milliseconds. */
export type DevicesConfig = {
  readonly type?: DeviceType;
  readonly hasLoginDuration?: boolean;
  readonly needLoginDuration?: number;
  readonly hasIdentityCheckDuration?: boolean;
  readonly needIdentityCheckDuration?: number;
};
