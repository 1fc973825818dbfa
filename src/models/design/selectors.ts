import { createSelector } from '#/models/helpers/createSelector';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import { isContrastRatioAcceptable, toReadable } from './colors';
import { DEFAULT_DESIGN, type Design } from './design';
import { getImageUrlWithType } from './images';
import type { MemberConfig } from './memberConfig';

const getAllDesigns = (state: RootState) => state.memberDesign.allDesigns;
const getSelectedDesignId = (state: RootState) => state.appContext.selectedDesign;

/** The configuration that the user picked, else the one stored last. */
export const getSelectedConfig = createSelector(
  [getAllDesigns, getSelectedDesignId],
  (configs, id): MemberConfig | undefined => (id ? configs[id] : undefined) ?? Object.values(configs).at(-1),
);

const getPlainDesign = createSelector(
  [(state: RootState) => getSelectedConfig(state)?.design, (state: RootState) => state.memberDesign.defaultDesign],
  (ownDesign, override): Design => ownDesign ?? (override ? { ...DEFAULT_DESIGN, ...override } : DEFAULT_DESIGN),
);

/** Whether the learner asked for it, and there are colours for it. */
export function isInHighContrast(state: RootState) {
  const { mainHighContrastColor, mainHighContrastColorText } = getPlainDesign(state).highContrast ?? {};
  return Boolean(state.userProfile.highContrastMode && (mainHighContrastColor || mainHighContrastColorText));
}

/** The design to draw with: the organisation's, else the edition's, in high contrast if the learner asked for it. */
export const getDesign = createSelector(
  [getPlainDesign, isInHighContrast],
  (design, isHighContrast): Design => (isHighContrast ? { ...design, ...getHighContrastPair(design) } : design),
);

/** As the organisation chose it, unless it can't be read: its main colour also serves for texts on white. */
function getHighContrastPair({ highContrast, ...design }: Design) {
  const mainColor = toReadable(highContrast?.mainHighContrastColor || design.mainColor);
  const mainColorText = highContrast?.mainHighContrastColorText || design.mainColorText;
  const isReadable = isContrastRatioAcceptable(mainColor, mainColorText, 4.5);
  return { mainColor, mainColorText: isReadable ? mainColorText : '#ffffff' };
}

export const getMainColor = (state: RootState) => getDesign(state).mainColor;
export const getMainColorText = (state: RootState) => getDesign(state).mainColorText;
export const message = (state: RootState) => getDesign(state).message;
export const baseline = (state: RootState) => getDesign(state).baseline;

/** The logo's pictures. Never those of another organisation than the one that was picked. */
export function getImg(state: RootState) {
  const id = getSelectedDesignId(state);
  return (id ? getAllDesigns(state)[id] : getSelectedConfig(state))?.design?.companyLogo;
}

export const getLogo = (state: RootState) => getImageUrlWithType(getImg(state), 'original');

export const getSocialLearningConfig = (state: RootState) => getSelectedConfig(state)?.socialLearningConfig;
export const getFeedConfig = (state: RootState) => getSocialLearningConfig(state)?.feedConfig;
export const getProfilesConfig = (state: RootState) => getSocialLearningConfig(state)?.profilesConfig;
export const getUgcConfig = (state: RootState) => getSocialLearningConfig(state)?.ugcConfig;
export const getMainFeedEnabled = (state: RootState) => Boolean(getFeedConfig(state)?.mainFeedEnabled);
export const areProfilePagesEnabled = (state: RootState) => Boolean(getProfilesConfig(state)?.enabled);
export const isUgcEnabled = (state: RootState) => Boolean(getUgcConfig(state)?.ugcEnabled);

/** The profile fields that the organisation wants filled before anything else. */
export const getCompulsoryField = (state: RootState) => getSelectedConfig(state)?.compulsoryFieldsInfos;

export const getDesignById = (configs: readonly MemberConfig[] | undefined, id: Id | undefined) =>
  id ? configs?.find((config) => config._id === id) : undefined;

export const getDesignName = (config: MemberConfig | undefined) =>
  config ? config.companyName || config.email || config._memberId : '';

export const extractDesignMainColor = (design: Design | undefined) => design?.mainColor;
export const extractDesignMainColorText = (design: Design | undefined) => design?.mainColorText;
export const extractDesignIsSelfAccountDisablingEnabled = (design: Design | undefined) =>
  design?.isSelfAccountDisablingEnabled;

export const canShareCapsule = (state: RootState) =>
  Boolean(getSocialLearningConfig(state)?.contentSharingConfig?.enabled);
