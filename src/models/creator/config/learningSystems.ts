/*
 * Reads the connections to outside learning systems: two kept under the login settings, the
 * learning management systems, and the learning record store. Most readers are selectors on the
 * state that step through an empty map, so an unset text comes out as '' and an unset switch as
 * false. A few functions take the configuration itself and mark absence with null or undefined
 * instead, so a caller that swaps one kind for the other must adapt its checks.
 */
import { EMPTY_LIST, EMPTY_MAP } from '#/models/helpers/collections';
import type { Maybe } from '#/models/types';
import type { CreatorState } from '../creatorState';
import { fromConfig, readerOf } from './configSelectors';
import type { CreatorConfig, CrossKnInfos, LrsConfig, WbtInfos } from './creatorConfig';
import { fromLogin } from './loginSelectors';

type Config = Maybe<CreatorConfig>;

// The WBT server

export const isWbt = fromLogin(({ type }) => type === 'wbt-soap' || type === 'wbt-ldap');
export const getWbtConfig = fromLogin(({ wbtInfos }): WbtInfos => wbtInfos || EMPTY_MAP);

const fromWbt = readerOf(getWbtConfig);

export const getWbtBaseUrlConfig = fromWbt(({ baseUrl }) => baseUrl || '');
export const wbtSyncEnabled = fromWbt(({ syncWithWbtApi }) => syncWithWbtApi || false);
/**
 * Another name for the same selector, so a change to wbtSyncEnabled reaches the callers of both.
 */
export const getWbtSyncWithApiConfig = wbtSyncEnabled;
export const autoImportOfflineCourses = fromWbt((wbt) => wbt.autoImportOfflineCourses || false);
export const getWbtAutoImportOfflineCoursesConfig = autoImportOfflineCourses;

/**
 * Takes the configuration, where the selectors above take the state.
 */
const wbtOf = (config: Config) => config?.customLogin?.wbtInfos;

export const hasWbtUserInfoSync = (config: Config) => wbtOf(config)?.fetchUserInfosUponLogin;
/**
 * An empty address also becomes null here, while getWbtBaseUrlConfig gives ''.
 */
export const wbtBaseUrl = (config: Config) => wbtOf(config)?.baseUrl || null;
/**
 * Null means that there are no WBT settings at all; settings without a login give undefined.
 */
export const wbtAdminLogin = (config: Config) => (wbtOf(config) ? wbtOf(config)?.login : null);
export const wbtAdminPassword = (config: Config) => (wbtOf(config) ? wbtOf(config)?.password : null);

// RivavIrezivadi

export const extractCrossKnInfos = (config: Config) => config?.customLogin?.crossKnInfos ?? null;
export const backofficeUrl = (config: Config) => extractCrossKnInfos(config)?.backofficeUrl;

/**
 * May be undefined, which tells a missing connection from an empty one. getCrossKnConfig hides
 * that difference behind an empty map.
 */
export const getCrossKnInfos = fromLogin(({ crossKnInfos }) => crossKnInfos);
export const getCrossKnConfig = fromLogin(({ crossKnInfos }): CrossKnInfos => crossKnInfos || EMPTY_MAP);

const fromCrossKn = readerOf(getCrossKnConfig);

export const isCkSyncEnabled = fromCrossKn(({ syncWithCkApi }) => Boolean(syncWithCkApi));
export const getCrossKnToggleEnabled = fromCrossKn(({ enabled }) => enabled || false);
export const getCrossKnBaseUrl = fromCrossKn(({ baseUrl }) => baseUrl || '');
export const getCrossKnApiKey = fromCrossKn(({ apiKey }) => apiKey || '');

// Learning management systems

export const getAlternateConfigs = fromConfig(({ lmsConfig }) => lmsConfig?.alternateConfigs || EMPTY_LIST);
export const getSoapConfig = fromConfig(({ lmsConfig }) => lmsConfig?.soapConfig || EMPTY_MAP);
export const getWsdlUrl = fromConfig(({ lmsConfig }) => lmsConfig?.soapConfig?.wsdl_url || '');

// The learning record store

export const lrsConfig = fromConfig((config): LrsConfig => config.lrsConfig || EMPTY_MAP);

/**
 * These readers use the settings inside the configuration. getLrsConfig reads a separate part of
 * the state, and neither falls back on the other.
 */
const fromLrs = readerOf(lrsConfig);

export const getLrsUrlConfig = fromLrs(({ lrsUrl }) => lrsUrl || '');
export const getLrsLoginConfig = fromLrs(({ lrsLogin }) => lrsLogin || '');
export const getLrsSecretConfig = fromLrs(({ lrsSecret }) => lrsSecret || '');
export const getLrsApiConfig = fromLrs(({ xapiOnly }) => xapiOnly || false);

/** The settings that are fetched apart from the configuration. */
export const getLrsConfig = (state: CreatorState): LrsConfig => state.lrsConfig?.data || EMPTY_MAP;
