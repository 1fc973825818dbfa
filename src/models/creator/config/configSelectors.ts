import { isEmailValid } from '#/models/auth/legacyLoginRules';
import { EMPTY_LIST, EMPTY_MAP } from '#/models/helpers/collections';
import type { Maybe } from '#/models/types';
import type { CreatorState } from '../creatorState';
import { ifAbsent } from '../ifAbsent';
import type { Member } from '../rights/authorisation';
import type { AuthorisationTemplate, CreatorConfig } from './creatorConfig';

export const config = (state: CreatorState) => state.memberConfig?.data;

export const getMemberConfig = (state: CreatorState): CreatorConfig => config(state) || EMPTY_MAP;

/** Makes selectors that each read something out of what `select` gives. */
export const readerOf =
  <Section>(select: (state: CreatorState) => Section) =>
  <Value>(read: (section: Section) => Value) =>
  (state: CreatorState) =>
    read(select(state));

export const fromConfig = readerOf(getMemberConfig);

export const getMemberId = fromConfig(({ _memberId }) => _memberId || '');
export const getLangConfig = fromConfig(({ locale }) => locale || 'en');
export const getCompanyName = fromConfig(({ companyName }) => companyName || '');
export const getAppName = fromConfig((config) => getAppDisplayName(config) || '');
export const getWebAppDomain = fromConfig(({ domain }) => domain);
export const getSecurityConfigType = fromConfig(({ content }) => content?.securityLevel || 'none');
export const getInternalSharingPolicy = fromConfig(({ content }) => content?.internalSharingPolicy);
export const isMergeAccountEnabled = fromConfig(({ mergeAccount }) => ifAbsent(mergeAccount?.enabled, false));
export const getReports = fromConfig(({ reporting }) => reporting?.reports || EMPTY_LIST);
export const isSirhSyncEnabled = fromConfig(({ sirh }) => sirh?.sync === 'sftp');
export const isExternalResourcesActionSyncEnabled = fromConfig((config) => hasJob(config, 'action'));
export const isExternalResourcesSessionSyncEnabled = fromConfig((config) => hasJob(config, 'session'));
export const checkSupportEmail = fromConfig(({ support }) => support?.hasSupportEmail || false);

/** Empty without support settings, null when what they hold is no address. */
export const getSupportEmail = fromConfig(({ support }) => {
  if (!support) return '';
  return support.email && isEmailValid(support.email) ? support.email : null;
});

export const releasedAppInfos = (state: CreatorState) => state.memberConfig?.nativeAppsInfos;

export const isConfigLoaded = (config: Maybe<CreatorConfig>) => Boolean(config?._id);

export const getAppDisplayName = (config: Maybe<CreatorConfig>) =>
  config?.nativeAppsInfos?.buildParams?.appConfig?.appDisplayName;

// The owning organisation

export const selectOwnerConfig = (state: CreatorState) => state.memberConfig?.['owner-config'];

const fromOwner = readerOf(selectOwnerConfig);

export const getSamlLoginUrl = fromOwner((owner) => owner?.overrides?.loginConfig?.samlLoginUrl);
export const hasMultipleLoginMode = fromOwner(
  (owner) => owner && owner.overrides?.loginConfig?.samlLoginUrl !== undefined,
);
export const selectLoginPageBackground = fromOwner((owner) => owner?.memberConfig?.design?.backgroundImageUrl);

// Templates of authorisations

export const getAuthorisationTemplates = (config: Maybe<CreatorConfig>): readonly AuthorisationTemplate[] =>
  config?.authorisationConfig?.templates || EMPTY_LIST;

/** Gives the template. */
export const isAuthorisationInTemplates = (state: CreatorState, member: Maybe<Member>) =>
  findTemplate(state, member?.auth?.name);

export const templateNameExists = (state: CreatorState, name: string) => Boolean(findTemplate(state, name));

const findTemplate = (state: CreatorState, name: string | undefined) =>
  getAuthorisationTemplates(config(state)).find((template) => template.name === name);

const hasJob = ({ jobs }: CreatorConfig, type: string) => Boolean(jobs?.some((job) => job.type === type));
