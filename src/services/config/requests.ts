import type { MemberConfigs } from '#/models/design/memberConfig';
import { isCompulsoryField } from '#/models/forms/formShapes';
import { dispensable, isImages, translatedTexts } from '#/models/helpers/fieldShapes';
import { isText, listOf, orLeftOut, recordWith } from '#/models/helpers/shapes';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

const isDesign = recordWith({
  ...dispensable(isText, ['mainColor', 'mainColorText', 'secondaryColor', 'secondaryColorText']),
  ...dispensable(isText, ['thirdColor', 'thirdColorText', 'name', 'message', 'backgroundImageUrl', 'svgLogo']),
  ...translatedTexts(['baseline']),
  ...dispensable(isImages, ['companyLogo', 'homeBannerImage']),
  highContrast: orLeftOut(recordWith(dispensable(isText, ['mainHighContrastColor', 'mainHighContrastColorText']))),
  memberOptions: orLeftOut(listOf(isText)),
  menuItems: orLeftOut(listOf(recordWith(dispensable(isText, ['label', 'link', 'icon'])))),
});

const isConfig = recordWith({
  _id: isText,
  companyName: orLeftOut(isText),
  design: orLeftOut(isDesign),
  support: orLeftOut(recordWith({ email: orLeftOut(isText) })),
  compulsoryFieldsInfos: orLeftOut(listOf(isCompulsoryField)),
});

const hasConfigs = recordWith({ allConfigs: listOf(isConfig), currentConfig: orLeftOut(isConfig) });

/** A preview has its design from the launch: it only checks its token here, and gets no body. */
export const getConfig = () =>
  apiRequest<MemberConfigs | undefined>(({ integrationType }) => ({
    scope: 'users',
    path: path`/me/config`,
    ...(integrationType === 'preview' ? { method: 'HEAD' } : { accepts: hasConfigs }),
  }));
