import { isCompulsoryField } from '#/models/forms/formShapes';
import { dispensable, isIds, isImages, translatedTexts } from '#/models/helpers/fieldShapes';
import { isText, listOf, optional, orLeftOut, recordOf, recordWith } from '#/models/helpers/shapes';

/** A rule whose groups cannot be read would let everybody publish, so it goes as a whole. */
export const arePostingRules = listOf(recordWith({ tipType: isText, _restrictedUserGroupIds: optional(isIds) }));

const isWidget = recordWith({
  ...dispensable(isIds, ['blocList', 'tipsWidgetGroupRestrictions']),
  thumbnail: orLeftOut(isImages),
});

const isDesign = recordWith({
  ...dispensable(isText, ['mainColor', 'mainColorText', 'secondaryColor', 'secondaryColorText']),
  ...dispensable(isText, ['thirdColor', 'thirdColorText', 'name', 'message', 'backgroundImageUrl', 'svgLogo']),
  ...translatedTexts(['baseline']),
  ...dispensable(isImages, ['companyLogo', 'homeBannerImage']),
  highContrast: orLeftOut(recordWith(dispensable(isText, ['mainHighContrastColor', 'mainHighContrastColorText']))),
  ...dispensable(isIds, ['memberOptions', 'liveCreationInAppGroupRestrictions']),
  ...dispensable(isIds, ['tipsCreationGroupRestrictions', 'tipsCreationRequireModerationGroupList']),
  menuItems: orLeftOut(listOf(recordWith(dispensable(isText, ['label', 'link', 'icon'])))),
  homeConfig: orLeftOut(recordOf(optional(isWidget))),
  catalog: orLeftOut(recordWith({ thumbnail: orLeftOut(isImages) })),
  profileEditionConfig: orLeftOut(recordWith({ editableFields: orLeftOut(isIds) })),
});

const isSocialLearningConfig = recordWith({
  feedConfig: orLeftOut(
    recordWith({ _restrictedAccessUserGroupIds: optional(isIds), tipsTypeConfig: orLeftOut(arePostingRules) }),
  ),
  ugcConfig: orLeftOut(recordWith({ tipsTypeConfig: orLeftOut(arePostingRules) })),
});

export const isMemberConfig = recordWith({
  _id: isText,
  companyName: orLeftOut(isText),
  design: orLeftOut(isDesign),
  support: orLeftOut(recordWith({ email: orLeftOut(isText) })),
  socialLearningConfig: orLeftOut(isSocialLearningConfig),
  compulsoryFieldsInfos: orLeftOut(listOf(isCompulsoryField)),
});
