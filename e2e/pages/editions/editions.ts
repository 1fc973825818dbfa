import { MULTI_ACCOUNT_APP_FLAVORS } from '#/models/app-context/flavours';
import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { HALDEN } from '#dev-server/seed/organisation';
import { buildAppCreationParams } from '../../../app/buildAppCreationParams';
import { editionConfig } from '../../../app/editionConfig';
import { serverUrl, settings } from '../../../app/settings';

export type EditionName = keyof typeof EDITIONS;

const dornel = buildAppCreationParams(settings, editionConfig);
const { design } = editionConfig.memberConfig;
const validateFields = [{ name: 'datedenaissance', fieldType: 'date' }];

export const EDITIONS = {
  /** The new login: single sign-on, an employee number, or an e-mail address. */
  halden: {
    ...dornel,
    appConfig: { ...dornel.appConfig, _ownerMemberId: HALDEN.ownerId },
    memberConfig: {
      _id: HALDEN.configId,
      _memberId: HALDEN.ownerId,
      securityLevel: 'ENTERPRISE',
      design: {
        ...design,
        name: 'Halden',
        mainColor: HALDEN.color,
        memberOptions: ['new-login-app'],
        companyLogo: [{ type: 'original', url: `${serverUrl}/media/organisation/halden.svg` }],
        backgroundImageUrl: `${serverUrl}/media/organisation/banner.svg`,
      },
    },
    overrides: {
      loginConfig: {
        type: 'saml',
        samlLoginUrl: `${serverUrl}/saml/login/halden`,
        webAppUrl: serverUrl,
        alternateLogins: [{ loginKey: 'I have an employee number', loginType: 'ext-data' }],
        allowOutsiderLogin: true,
        cguOnLoginPage: true,
        validateFields,
      },
    },
  },

  /** The step-by-step login, with each of the company forms. */
  forms: {
    ...dornel,
    overrides: {
      loginConfig: {
        ...dornel.overrides.loginConfig,
        type: 'ext-data',
        recoverLinkUrl: `${serverUrl}/recover-login`,
        alternateLogins: [
          { loginKey: 'Company directory', loginType: 'wbt-ldap' },
          { loginKey: 'Training platform', loginType: 'cross-kn' },
          { loginKey: 'Partner account', loginType: 'zeft' },
          { loginKey: 'Single sign-on', loginType: 'oauth' },
        ],
        bgImage: undefined,
        passwordColor: '#22488A',
        validateFields,
      },
    },
  },

  /** The platform's own app, which belongs to no organisation until its user has chosen one. */
  platform: {
    appConfig: { ...settings, _ownerMemberId: undefined, appFlavour: MULTI_ACCOUNT_APP_FLAVORS.TRAINING },
    overrides: dornel.overrides,
  },
} satisfies Record<string, AppCreationParams>;
