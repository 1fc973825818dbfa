/*
 * Reads the design settings out of the back office's state and fills in a default for what is
 * unset. The readers pass through getDesignConfig, so they get an object to work on even when the
 * stored design is null or missing. The settings of shared devices take one more step of the same
 * kind. Where a stored 0 or false must count, ifAbsent keeps it; a plain || replaces such values
 * as well.
 */
import { DEFAULT_IDENTITY_CHECK_DURATION, DEFAULT_LOGIN_DURATION } from '#/models/app-context/sharedDevice';
import type { DevicesConfig } from '#/models/design/design';
import { DEVICE_TYPES } from '#/models/design/devicePolicy';
import { EMPTY_LIST, EMPTY_MAP } from '#/models/helpers/collections';
import type { CreatorState } from '../creatorState';
import { ifAbsent } from '../ifAbsent';
import { fromConfig, readerOf } from './configSelectors';
import type { CreatorDesign } from './creatorConfig';

/**
 * The || also covers a stored null, which a default in the destructuring would let through.
 */
export const getDesignConfig = fromConfig(({ design }): CreatorDesign => design || EMPTY_MAP);

export const fromDesign = readerOf(getDesignConfig);

export const getMainColor = fromDesign(({ mainColor }) => mainColor || '');
export const getMainColorText = fromDesign(({ mainColorText }) => mainColorText || '');
export const getCompanyFavicon = fromDesign(({ icoFilePath }) => icoFilePath || '');
/**
 * The shared empty list keeps the result the same object from call to call.
 */
export const getCompanyLogo = fromDesign(({ companyLogo }) => companyLogo || EMPTY_LIST);
export const getHomeBannerImage = fromDesign(({ homeBannerImage }) => homeBannerImage || EMPTY_LIST);
export const getLoginBackgroundImageUrl = fromDesign(({ backgroundImageUrl }) => backgroundImageUrl || '');
export const getWhiteBrandAppConfig = fromDesign(({ whiteBrandAppConfig }) => whiteBrandAppConfig || EMPTY_MAP);

export const homePageInitialRouteName = fromDesign((design) => ifAbsent(design.defaultHomeRoute?.name, 'Content'));
/** In megabytes. */
export const getCacheValue = fromDesign(({ offlineCacheSize }) => ifAbsent(offlineCacheSize, 300));
/**
 * A stored false has to survive, so || would not do here.
 */
export const getVideoAutoplaySetting = fromDesign(({ videoSettings }) => ifAbsent(videoSettings?.autoPlay, true));
export const getDisplayLessonAuthor = fromDesign(({ displayLessonAuthor }) => displayLessonAuthor || false);
export const isLiveModuleEnabled = fromDesign((design) => Boolean(design.isLiveModuleEnabled));
export const isQuizzSuggestionsDisabled = fromDesign((design) => ifAbsent(design.suggestQuizzDisabled, true));
export const isRankingDisabled = fromDesign(({ rankingDisabled }) => ifAbsent(rankingDisabled, false));
/**
 * The setting may be a boolean or text, so it is compared as text: true and 'true' disable the
 * catalogue, while 'false' and a missing value leave it on.
 */
export const isCatalogDisabled = fromDesign(({ catalogDisabled }) => String(catalogDisabled) === 'true');
export const isCatalogActive = (state: CreatorState) => !isCatalogDisabled(state);
export const getEditableFieldsProfileConfig = fromDesign(({ profileEditionConfig }) =>
  ifAbsent(profileEditionConfig?.editableFields, EMPTY_LIST),
);

// Shared devices. The two that are named "set…" only read.

const fromDevices = readerOf(fromDesign(({ devices }): DevicesConfig => devices || EMPTY_MAP));

export const getDeviceType = fromDevices(({ type }) => type || DEVICE_TYPES.MIXED);
export const hasUserIdentificationInactivityTime = fromDevices((devices) => devices.hasLoginDuration || false);
/**
 * A stored 0 counts as unset and gives the default. The duration is returned even when
 * hasLoginDuration is off, so the flag has to be read separately.
 */
export const setUserIdentificationInactivityTime = fromDevices(
  (devices) => devices.needLoginDuration || DEFAULT_LOGIN_DURATION,
);
export const hasUserDisconnectInactivityTime = fromDevices((devices) => devices.hasIdentityCheckDuration || false);
export const setUserDisconnectInactivityTime = fromDevices(
  (devices) => devices.needIdentityCheckDuration || DEFAULT_IDENTITY_CHECK_DURATION,
);
