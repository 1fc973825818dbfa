import type { ImageSourcePropType, ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { ObservableInput } from 'rxjs';
import type { MemberConfig } from '#/models/design/memberConfig';
import type { Id } from '#/models/types';
import type { IntegrationType } from './integrationTypes';
import type { AlternateLogin, ExtDataFieldConfig, LoginButtonStyles, LoginScreenOverrides } from './loginOverrides';

/** All that a launch starts from: the settings, the edition and, on the web, what the host page adds. */
export type AppCreationParams = HostParams & {
  readonly appConfig: AppConfig;
  readonly overrides: LoginScreenOverrides & { readonly loginConfig?: LoginConfig };
  readonly persistence?: { readonly blackLists?: readonly string[]; readonly whitelist?: readonly string[] };
  readonly memberConfig?: MemberConfig;
  readonly translations?: TranslationOverrides;
};

export type HostParams = {
  readonly urlLaunchParams?: UrlLaunchParams;
  readonly getEncryptor?: ObservableInput<PersistenceTransform | undefined>;
  readonly overrideDesign?: Partial<NonNullable<MemberConfig['design']>>;
  readonly loaderColor?: string;
};

export type UrlLaunchParams = {
  readonly integrationType?: IntegrationType;
  /** The lesson or the track that the launch embeds. */
  readonly integrationId?: Id;
  readonly isEditionPreview?: boolean;
  readonly previewContext?: string;
  /** Signs this token's user in, in the place of whoever was. */
  readonly token?: string;
  /** Of the account merge whose single sign-on has led here. No address can give it. */
  readonly mergeToken?: string;
  /** The owner member id, for settings that have none. */
  readonly userId?: Id;
  readonly lessonActivationCode?: string;
};

export type AppSettings = {
  /** The organisation whose content the app shows. */
  readonly _ownerMemberId?: Id;
  /** Ends in "/api/v": the version is appended for each request. */
  readonly apiUrl: string;
  readonly websocketUrl: string;
  readonly appName: string;
  readonly appFlavour: string;
  readonly appVersion: string;
  readonly environment: string;
  /** Without it, analytics are off. */
  readonly analyticsApiKey?: string;
  /** Without it, crash reports are off. */
  readonly crashReportDsn?: string;
  /** The origin of the LMS page that embeds the app. Nothing is posted to any other. */
  readonly hostOrigin?: string;
  /** Shown where the organisation has no support address of its own. */
  readonly defaultSupportEmail?: string;
  /** The browser tab's title, where the organisation has neither a baseline nor a name for its app. */
  readonly defaultPageTitle?: string;
  /** Where the organisation has no domain of its own, the app accepts links to one of these. */
  readonly webAppUrls?: WebAppUrls;
  /** The domain of the platform's own web app, which ends a single sign-on as the edition's `webAppUrl` does. */
  readonly platformDomain?: string;
  /** Where the app is updated, unless the organisation names other pages. */
  readonly storeUrls?: { readonly android: string; readonly ios: string };
  readonly content?: ContentSettings;
};

/** Where the pages of lessons find what they show. No address ends in a slash. */
export type ContentSettings = {
  /** Loaded by a web page that names no address. */
  readonly defaultPageUrl?: string;
  /** The number that outside trainings expect beside the token. */
  readonly rawLogin?: string;
  /** Unless it is "production", a browser opens tracked pages here in the place of `platformApiUrls`. */
  readonly apiRoot?: string;
  readonly platformApiUrls?: readonly string[];
  /** Where a browser finds unpacked SCORM packages. */
  readonly scormBaseUrl?: string;
  /** The domain that the app shares with the packages' host, when they are not of one origin. */
  readonly scormBaseDomain?: string;
  /** Serves the files of npm packages, as "/name@version/file". */
  readonly librariesUrl?: string;
  readonly sampleModelUrl?: string;
  /** The equirectangular picture that 3D models reflect. */
  readonly modelEnvironmentUrl?: string;
};

export type WebAppUrls = Readonly<Record<'production' | 'alpha' | 'beta' | 'releaseCandidate', string>>;

export type AppConfig = AppSettings & { readonly appDisplayName?: string; readonly disableForum?: boolean };

export type LoginConfig = {
  readonly type?: string;
  readonly samlLoginUrl?: string;
  readonly oauthLoginUrl?: string;
  /** Where an identity provider returns to. */
  readonly webAppUrl?: string | readonly string[];
  readonly logo?: ImageSourcePropType;
  readonly bgImage?: ImageSourcePropType;
  readonly bgImageStyle?: ImageStyle;
  readonly footerImage?: ImageSourcePropType;
  readonly minPasswordLength?: number;
  readonly minVariationNumber?: number;
  readonly addCustomBack?: boolean;
  readonly recoverLinkUrl?: string;
  /** The edition's client id for Google's sign-in on the web. */
  readonly webClientId?: string;
  readonly iosClientId?: string;
  readonly allowOutsiderLogin?: boolean;
  readonly cguOnLoginPage?: boolean;
  readonly alternateInternalLogin?: Readonly<Record<string, unknown>>;
  readonly alternateLogins?: readonly AlternateLogin[];
  readonly validateFields?: readonly ExtDataFieldConfig[];
  readonly loginColor?: string;
  readonly createColor?: string;
  readonly passwordColor?: string;
  readonly insiderStyle?: LoginButtonStyles;
  readonly insiderLoginButtonHeight?: number;
  readonly insiderLoginButtonStyle?: ViewStyle;
  readonly insiderLoginButtonTextStyle?: TextStyle;
  readonly alternateInsiderLoginButtonStyle?: ViewStyle;
  readonly alternateInsiderLoginButtonTextStyle?: TextStyle;
  readonly outsiderStyle?: LoginButtonStyles;
  readonly outsiderLoginButtonHeight?: number;
  readonly outsiderLoginButtonStyle?: ViewStyle;
  readonly outsiderLoginButtonTextStyle?: TextStyle;
};

/** By locale, the interface texts that the organisation words in its own way. */
export type TranslationOverrides = Readonly<Record<string, unknown>>;

/** Applied to each slice on its way into the storage (`in`) and back (`out`). */
export type PersistenceTransform = {
  readonly in: (slice: unknown, name: string) => unknown;
  readonly out: (stored: unknown, name: string) => unknown;
};
