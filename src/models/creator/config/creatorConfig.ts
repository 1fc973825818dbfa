import type { Design } from '#/models/design/design';
import type {
  CompulsoryField,
  NativeAppsInfos,
  SocialLearningConfig,
  SupportInfos,
} from '#/models/design/memberConfig';
import type { Keyed } from '#/models/helpers/collections';
import type { Id } from '#/models/types';
import type { Rights } from '../rights/authorisation';

/** An organisation's settings as its back office edits them. It holds keys and passwords: never log or store it. */
export type CreatorConfig = {
  readonly _id?: Id;
  readonly _memberId?: Id;
  readonly locale?: string;
  readonly companyName?: string;
  readonly domain?: string;
  readonly videoService?: string;
  readonly nativeAppsInfos?: NativeAppsInfos;
  readonly design?: CreatorDesign | null;
  readonly socialLearningConfig?: SocialLearningConfig | null;
  readonly customLogin?: CustomLogin | null;
  readonly integration?: Integrations;
  readonly lmsConfig?: {
    readonly alternateConfigs?: readonly Keyed<unknown>[];
    readonly soapConfig?: { readonly wsdl_url?: string };
  };
  readonly lrsConfig?: LrsConfig;
  readonly authorisationConfig?: { readonly templates?: readonly AuthorisationTemplate[] };
  readonly mergeAccount?: Switch;
  readonly content?: { readonly securityLevel?: string; readonly internalSharingPolicy?: string };
  readonly support?: SupportInfos;
  readonly reporting?: { readonly reports?: readonly Keyed<unknown>[] };
  /** The human resources system. */
  readonly sirh?: { readonly sync?: string };
  readonly jobs?: readonly { readonly type?: string }[];
  readonly userCreationConfig?: UserCreationConfig;
};

export type CreatorDesign = Partial<Omit<Design, 'catalogDisabled'>> & { readonly catalogDisabled?: boolean | string };

/** A department's own branding, and its own form for new users. */
export type CreatorGroupConfig = {
  readonly design?: CreatorDesign;
  readonly brandName?: string;
  readonly appDisplayName?: string;
  readonly userCreationConfig?: UserCreationConfig;
};

/** Of the organisation that owns this one. */
export type OwnerConfig = {
  readonly overrides?: { readonly loginConfig?: { readonly samlLoginUrl?: string } };
  readonly memberConfig?: Pick<CreatorConfig, 'design'>;
};

export type CustomLogin = {
  /** "default", "saml", "wbt-soap", "wbt-ldap", or another mode of the platform. */
  readonly type?: string;
  readonly uniqueName?: string;
  readonly samlConfig?: { readonly loginFormat?: string; readonly customDomain?: string };
  readonly customDomain?: string;
  readonly allowOutsiderLogin?: boolean;
  readonly scimInfos?: Keyed<unknown> | null;
  readonly infos?: unknown;
  readonly dataMapping?: Keyed<unknown>;
  readonly extDataMapping?: { readonly mappings?: readonly unknown[] };
  readonly criteriaFields?: Keyed<unknown>;
  readonly fieldsDefinitions?: readonly { readonly name: string }[];
  readonly groupMappings?: readonly GroupMappingCase[];
  readonly wbtInfos?: WbtInfos;
  readonly crossKnInfos?: CrossKnInfos;
  readonly google?: { readonly apiKey?: string };
};

/** An outside training system that users sign in through, and whose courses can be imported. */
export type WbtInfos = {
  readonly baseUrl?: string;
  readonly login?: string;
  readonly password?: string;
  readonly syncWithWbtApi?: boolean;
  readonly autoImportOfflineCourses?: boolean;
  readonly fetchUserInfosUponLogin?: boolean;
};

/** The connection to the RivavIrezivadi learning platform. */
export type CrossKnInfos = {
  readonly enabled?: boolean;
  readonly baseUrl?: string;
  readonly apiKey?: string;
  readonly syncWithCkApi?: boolean;
  readonly backofficeUrl?: string;
};

export type LrsConfig = {
  readonly lrsUrl?: string;
  readonly lrsLogin?: string;
  readonly lrsSecret?: string;
  readonly xapiOnly?: boolean;
};

/** Puts the users who meet all of its conditions into user groups. */
export type GroupMappingCase = {
  readonly _id: Id;
  readonly groupDefinitions?: readonly { readonly groupId: Id }[];
  readonly conditions?: readonly GroupMappingCondition[];
};

export type GroupMappingCondition = {
  readonly _id: Id;
  readonly type: 'checkAttributeValue';
  readonly attributeName: string;
  readonly acceptedValues?: readonly unknown[];
};

export type Integrations = {
  readonly [Name in 'deepl' | 'canva' | 'excalidraw' | 'speechToText' | 'slack' | 'openAi']?: Switch;
} & {
  readonly google?: {
    readonly groups?: { readonly domain?: string };
    readonly jsonAuth?: { readonly client_email?: string; readonly private_key?: string };
    readonly serviceAccountEmail?: string;
  };
  readonly libcast?: Keyed<unknown>;
  readonly lessonExtDataSources?: readonly DataSource[];
};

/** An outside source of lessons. Each mapping has one record for each type of thing that it fills. */
export type DataSource = {
  readonly name?: string;
  readonly mappings?: readonly Keyed<{ readonly data?: SourceMapping }>[];
};

export type SourceMapping = { readonly [Field in 'sources' | 'destination' | 'valueInterpolation']?: unknown };

export type AuthorisationTemplate = { readonly name: string; readonly authorisation?: Rights };

type UserCreationConfig = { readonly fields?: readonly CompulsoryField[] };

type Switch = { readonly enabled?: boolean | null };
