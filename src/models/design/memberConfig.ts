import type { PossibleValue } from '#/models/forms/fieldDefinition';
import type { Id } from '#/models/types';
import type { Design } from './design';

/** One organisation as its learners meet it. A user may belong to several. */
export type MemberConfig = {
  /** Also the id of its design. */
  readonly _id: Id;
  /** The organisation: the owner member id of the requests. */
  readonly _memberId: Id;
  readonly companyName?: string;
  readonly email?: string;
  readonly domain?: string;
  readonly design?: Design;
  readonly socialLearningConfig?: SocialLearningConfig;
  readonly securityLevel?: SecurityLevel;
  readonly content?: { readonly securityLevel?: SecurityLevel };
  readonly support?: SupportInfos;
  readonly nativeAppsInfos?: NativeAppsInfos;
  readonly tosVersion?: number;
  readonly tosContent?: TosContent;
  /** Present while the user still has profile fields to fill. */
  readonly compulsoryFieldsInfos?: readonly CompulsoryField[];
};

/** The answer to the configuration request. */
export type MemberConfigs = { readonly allConfigs: readonly MemberConfig[]; readonly currentConfig?: MemberConfig };

export const SECURITY_LEVELS = { NONE: 'NONE', SECURE: 'SECURE', ENTERPRISE: 'ENTERPRISE' } as const;
type SecurityLevel = keyof typeof SECURITY_LEVELS;

/** What a user signs in with. */
export const IIDentifierType = {
  EMAIL: 'email',
  EMPLOYEE_ID: 'employeeid',
  EMAIL_OR_MATRICULE: 'email_or_employeeid',
} as const;

export type SupportInfos = { readonly email?: string; readonly hasSupportEmail?: boolean };

export type NativeAppsInfos = {
  readonly android?: { readonly version?: string; readonly storeUrl?: string };
  readonly ios?: { readonly version?: string; readonly storeUrl?: string };
  readonly buildParams?: { readonly appConfig?: { readonly appDisplayName?: string } };
};

/** One text, or a text by locale. */
export type TosContent = string | Readonly<Record<string, string>>;

export type CompulsoryField = {
  readonly name: string;
  readonly label?: string;
  readonly description?: string;
  readonly type?: 'string' | 'number' | 'date' | 'boolean' | 'enum' | 'enum-multi' | 'email';
  readonly values?: readonly (string | PossibleValue)[];
  readonly displayConditions?: readonly unknown[];
  /** The field is answered as soon as this key is there, whatever its value. */
  readonly userInput?: unknown;
};

export type SocialLearningConfig = {
  readonly feedConfig?: {
    readonly mainFeedEnabled?: boolean;
    readonly _restrictedAccessUserGroupIds?: readonly Id[];
    readonly tipsTypeConfig?: readonly TipsTypeConfig[];
    readonly userCommunityCreationAllowed?: boolean;
    readonly groupsCanBeCommunities?: boolean;
  };
  readonly ugcConfig?: {
    readonly ugcEnabled?: boolean;
    readonly tipsTypeConfig?: readonly TipsTypeConfig[];
    readonly interactionsConfig?: {
      readonly enableComment?: boolean;
      readonly enableReactions?: boolean;
      readonly enableSeeReactions?: boolean;
    };
  };
  readonly profilesConfig?: { readonly enabled?: boolean };
  readonly contentSharingConfig?: { readonly enabled?: boolean };
};

/** Who may publish tips of one type, and whether a moderator sees them first. */
export type TipsTypeConfig = {
  readonly tipType: string;
  readonly isTipTypeEnabled?: boolean;
  readonly requireValidation?: boolean;
  readonly _restrictedUserGroupIds?: readonly Id[];
};
