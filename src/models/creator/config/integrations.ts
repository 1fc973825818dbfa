/*
 * Reads the settings of outside services and of outside lesson sources. The selectors for the on
 * and off switches take the state and go through fromIntegrations, which supplies an empty map
 * when nothing is configured. The functions for video, Google and lesson sources take the
 * configuration itself, which may be missing, and many of them then give undefined.
 */
import { EMPTY_MAP, toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { Maybe } from '#/models/types';
import { ifAbsent } from '../ifAbsent';
import { fromConfig, readerOf } from './configSelectors';
import type { CreatorConfig, DataSource, Integrations } from './creatorConfig';

type Config = Maybe<CreatorConfig>;

const fromIntegrations = readerOf(fromConfig(({ integration }): Integrations => integration || EMPTY_MAP));

export const isDeeplIntegrationEnabled = fromIntegrations(({ deepl }) => ifAbsent(deepl?.enabled, false));
export const isCanvaIntegrationEnabled = fromIntegrations(({ canva }) => Boolean(canva?.enabled));
export const isExcalidrawIntegrationEnabled = fromIntegrations(({ excalidraw }) => Boolean(excalidraw?.enabled));
export const isAwsTranscribeEnabled = fromIntegrations(({ speechToText }) => Boolean(speechToText?.enabled));
export const isSlackIntegrationEnabled = fromIntegrations(({ slack }) => Boolean(slack?.enabled));
/** The only one that is on until it is switched off. */
export const isOpenAIIntegrationEnabled = fromIntegrations(({ openAi }) => ifAbsent(openAi?.enabled, true));

/**
 * Gathers the switches into one object of plain booleans. It goes through createSelector because a
 * new object on each call would look like a change to whoever compares results by identity.
 */
export const integrationStatusSelector = createSelector(
  [fromIntegrations((all) => all)],
  ({ deepl, canva, excalidraw, speechToText, slack }) => ({
    hasDeeplIntegrationEnabled: Boolean(deepl?.enabled),
    hasCanvaIntegrationEnabled: Boolean(canva?.enabled),
    hasExcalidrawIntegrationEnabled: Boolean(excalidraw?.enabled),
    hasAwsIntegrationEnabled: Boolean(speechToText?.enabled),
    hasSlackIntegrationEnabled: Boolean(slack?.enabled),
    slackIntegrationInfos: slack || EMPTY_MAP,
  }),
);

/**
 * A service named in the configuration wins. Otherwise the mere presence of libcast settings, even
 * an empty object, selects 'libcast', and without them the result is 'internal'.
 */
export const videoService = (config: Config) =>
  config?.videoService || (config?.integration?.libcast ? 'libcast' : 'internal');

export const getGoogleIntegrationInfos = (config: Config) => config?.integration?.google;
/** Gives the domain whose groups are imported. */
export const hasGoogleGroupIntegration = (config: Config) => getGoogleIntegrationInfos(config)?.groups?.domain;
export const getGoogleAuth = (config: Config) => getGoogleIntegrationInfos(config)?.jsonAuth;
export const getGoogleClientEmail = (config: Config) => getGoogleAuth(config)?.client_email;
/**
 * The result is a secret and falls under the same rule as the whole configuration.
 */
export const getGooglePrivateKey = (config: Config) => getGoogleAuth(config)?.private_key;
export const getGoogleServiceAccountOwnerEmail = (config: Config) =>
  getGoogleIntegrationInfos(config)?.serviceAccountEmail;

// Outside sources of lessons

export const DEFAULT_MAPPING_TYPE = 'lesson';

export const createDefaultDataSource = (_name?: string): DataSource => ({});

/**
 * Gives -1 when no source has the name or when there are no sources.
 */
export const getExternalSourceIndex = (config: Config, name: string) =>
  toList(config?.integration?.lessonExtDataSources).findIndex((source) => source.name === name);

/**
 * An index of -1 reads undefined from the list, so an unknown name ends in the blank source and
 * callers always get an object.
 */
export const getExternalSource = (config: Config, name: string) =>
  config?.integration?.lessonExtDataSources?.[getExternalSourceIndex(config, name)] ?? createDefaultDataSource(name);

/**
 * Without a data source the result is false, but with a source that lacks the mapping it is
 * undefined. For example, index 0 without a mappingType reads
 * mappings[0].lesson.data.valueInterpolation.
 */
export const getValueInterpolationForMappingType = ({
  dataSource,
  mappingType = DEFAULT_MAPPING_TYPE,
  index,
}: {
  dataSource?: Maybe<DataSource>;
  mappingType?: string;
  index: number;
}) => (dataSource ? dataSource.mappings?.[index]?.[mappingType]?.data?.valueInterpolation : false);
