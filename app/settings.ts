import type { AppSettings } from '#/models/launch/appCreationParams';
import { hostPage } from '#/platform/browser/hostPage';
import { version } from '../package.json';

// Read from the environment when building. The defaults are those of the development server.

export const serverUrl = process.env.EXPO_PUBLIC_SERVER_URL || hostPage.getOrigin() || 'http://localhost:8080';

export const ownerMemberId = process.env.EXPO_PUBLIC_OWNER_MEMBER_ID || 'd0a4e1000000000000000001';

export const settings: AppSettings = {
  _ownerMemberId: ownerMemberId,
  apiUrl: process.env.EXPO_PUBLIC_API_URL || `${serverUrl}/api/v`,
  websocketUrl: process.env.EXPO_PUBLIC_WEBSOCKET_URL || serverUrl,
  appName: 'kelvora-training',
  appFlavour: 'kelvora-tavrello',
  appVersion: version,
  environment: 'prod',
  analyticsApiKey: process.env.EXPO_PUBLIC_ANALYTICS_API_KEY,
  crashReportDsn: process.env.EXPO_PUBLIC_CRASH_REPORT_DSN,
  hostOrigin: process.env.EXPO_PUBLIC_HOST_ORIGIN || hostPage.getOrigin(),
  defaultSupportEmail: process.env.EXPO_PUBLIC_DEFAULT_SUPPORT_EMAIL || 'support@kelvora.example',
  defaultPageTitle: 'Tavrello',
  platformDomain: process.env.EXPO_PUBLIC_PLATFORM_DOMAIN,
  storeUrls: {
    android: process.env.EXPO_PUBLIC_ANDROID_STORE_URL || 'https://kelvora.example/apps/android',
    ios: process.env.EXPO_PUBLIC_IOS_STORE_URL || 'https://kelvora.example/apps/ios',
  },
  content: {
    defaultPageUrl: process.env.EXPO_PUBLIC_DEFAULT_PAGE_URL || 'https://kelvora.example',
    rawLogin: process.env.EXPO_PUBLIC_RAW_LOGIN || '00000000',
    apiRoot: process.env.EXPO_PUBLIC_API_ROOT || 'production',
    platformApiUrls: process.env.EXPO_PUBLIC_PLATFORM_API_URLS?.split(','),
    scormBaseUrl: process.env.EXPO_PUBLIC_SCORM_BASE_URL || `${serverUrl}/scorm`,
    scormBaseDomain: process.env.EXPO_PUBLIC_SCORM_BASE_DOMAIN,
    librariesUrl: process.env.EXPO_PUBLIC_LIBRARIES_URL || `${serverUrl}/npm`,
    sampleModelUrl: process.env.EXPO_PUBLIC_SAMPLE_MODEL_URL || `${serverUrl}/media/models/lamp.glb`,
    modelEnvironmentUrl: process.env.EXPO_PUBLIC_MODEL_ENVIRONMENT_URL || `${serverUrl}/media/models/room.jpg`,
  },
  webAppUrls: {
    production: process.env.EXPO_PUBLIC_WEB_APP_URL || serverUrl,
    alpha: process.env.EXPO_PUBLIC_ALPHA_WEB_APP_URL || serverUrl,
    beta: process.env.EXPO_PUBLIC_BETA_WEB_APP_URL || serverUrl,
    releaseCandidate: process.env.EXPO_PUBLIC_RC_WEB_APP_URL || serverUrl,
  },
};

/** The parts of the edition's configuration that differ from one deployment to the next. */
export const deployment = {
  memberConfigId: process.env.EXPO_PUBLIC_MEMBER_CONFIG_ID || 'd0a4e1000000000000000002',
  informationGroupId: process.env.EXPO_PUBLIC_INFORMATION_GROUP_ID || 'd0a4e1000000000000000003',
  name: process.env.EXPO_PUBLIC_ORGANISATION_NAME || 'Dornel',
  baseline: process.env.EXPO_PUBLIC_BASELINE || 'Five minutes a day',
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'academy@dornel.example',
  samlLoginUrl: process.env.EXPO_PUBLIC_SAML_LOGIN_URL || `${serverUrl}/saml/login/dornel`,
  oauthLoginUrl: process.env.EXPO_PUBLIC_OAUTH_LOGIN_URL || `${serverUrl}/oauth/dornel`,
  webAppUrl: process.env.EXPO_PUBLIC_WEB_APP_URL || serverUrl,
  logoUrl: process.env.EXPO_PUBLIC_LOGO_URL,
  homeBannerUrl: process.env.EXPO_PUBLIC_HOME_BANNER_URL,
  backgroundImageUrl: process.env.EXPO_PUBLIC_BACKGROUND_IMAGE_URL,
  iconUrl: process.env.EXPO_PUBLIC_ICON_URL,
};
