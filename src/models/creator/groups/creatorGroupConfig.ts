import { EMPTY_MAP, isEmpty } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { Id, Maybe } from '#/models/types';
import { getAppDisplayName, getAppName, getCompanyName, getMemberConfig } from '../config/configSelectors';
import type { CreatorConfig, CreatorDesign, CreatorGroupConfig } from '../config/creatorConfig';
import type { CreatorState } from '../creatorState';
import { getCreatorGroupById } from './creatorGroupSelectors';

/** A department's own branding, whole, or else the organisation's. Only departments at the root can have their own. */
export const getCreatorGroupConfig = createSelector(
  [(state: CreatorState, groupId: Maybe<Id>) => getCreatorGroupById(state, groupId).config, getMemberConfig],
  (own, organisation) =>
    isEmpty(own) ? getCreatorGroupFallbackFromMemberConfig(organisation) : trimCreatorGroupConfigObject(own),
);

export const getDepartmentAppName = (state: CreatorState, groupId: Maybe<Id>) =>
  getCreatorGroupConfig(state, groupId).appDisplayName || getAppName(state);

export const getDepartmentBrandName = (state: CreatorState, groupId: Maybe<Id>) =>
  getCreatorGroupConfig(state, groupId).brandName || getCompanyName(state);

export function trimCreatorGroupConfigObject(config: Maybe<CreatorGroupConfig>): CreatorGroupConfig {
  if (!config || isEmpty(config)) return EMPTY_MAP;
  const { design, brandName, appDisplayName } = config;
  return { design: { ...getBranding(design), highContrast: design?.highContrast }, brandName, appDisplayName };
}

export const getCreatorGroupFallbackFromMemberConfig = (config: Maybe<CreatorConfig>): CreatorGroupConfig => ({
  design: getBranding(config?.design),
  brandName: config?.companyName,
  appDisplayName: getAppDisplayName(config),
});

function getBranding(design: Maybe<CreatorDesign>): CreatorDesign {
  const { mainColor, mainColorText, profileEditionConfig, icoFilePath, companyLogo, homeBannerImage } = design ?? {};
  return { mainColor, mainColorText, profileEditionConfig, icoFilePath, companyLogo, homeBannerImage };
}
