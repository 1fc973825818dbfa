/*
 * Reads the social learning part of the configuration from the state: what users may publish, how
 * others may react to it, and how the feed behaves. The selectors build on one another: the whole
 * block, then one section, then a single setting. Since they are built while the module loads,
 * each must stand below the one that it starts from.
 */
import type { SocialLearningConfig } from '#/models/design/memberConfig';
import { EMPTY_LIST, EMPTY_MAP, toList } from '#/models/helpers/collections';
import { TIPS_TYPE } from '#/models/tips/tipsEnums';
import { optionTipsActivated } from '../account/options';
import type { CreatorState } from '../creatorState';
import { ifAbsent } from '../ifAbsent';
import { fromConfig, readerOf } from './configSelectors';
import { orDefaultTipTypes } from './tipTypes';

export const getSocialLearningConfig = fromConfig((config): SocialLearningConfig | null =>
  ifAbsent(config.socialLearningConfig, EMPTY_MAP),
);

const fromSocial = readerOf(getSocialLearningConfig);

/**
 * `social` may be null, hence the `?.`; a missing section goes through `ifAbsent` with the empty
 * map.
 */
const section = <Name extends keyof SocialLearningConfig>(name: Name) =>
  fromSocial((social): SocialLearningConfig[Name] => ifAbsent(social?.[name], EMPTY_MAP));

export const getUgcConfig = section('ugcConfig');
export const getFeedConfig = section('feedConfig');
export const getContentSharingConfig = section('contentSharingConfig');

export const isProfileConfigEnabled = fromSocial((social) => Boolean(social?.profilesConfig?.enabled));
export const getUGCContentSharing = fromSocial((social) => Boolean(social?.contentSharingConfig?.enabled));

// What users publish

const fromUgc = readerOf(getUgcConfig);

export const ugcEnabled = fromUgc((ugc) => ugc?.ugcEnabled || false);
/**
 * An empty list gets the default types just as a missing one does. `hasAccessToSomeTips` reads the
 * stored list instead, so the defaults do not count there.
 */
export const getUgcTipsTypeConfig = fromUgc((ugc) => orDefaultTipTypes(ugc?.tipsTypeConfig));
export const hasReactionsEnabled = fromUgc((ugc) => Boolean(ugc?.interactionsConfig?.enableReactions));
export const hasSeeReactionsEnabled = fromUgc((ugc) => Boolean(ugc?.interactionsConfig?.enableSeeReactions));
export const hasCommentsEnabled = fromUgc((ugc) => Boolean(ugc?.interactionsConfig?.enableComment));

/** Video tips count only with the "tips" option. An entry that names no type is theirs. */
export const hasAccessToSomeTips = (state: CreatorState) =>
  ugcEnabled(state) &&
  toList(getUgcConfig(state)?.tipsTypeConfig).some(
    ({ tipType, isTipTypeEnabled }) =>
      isTipTypeEnabled && ((tipType || TIPS_TYPE.TIPS) !== TIPS_TYPE.TIPS || optionTipsActivated(state)),
  );

// The feed

const fromFeed = readerOf(getFeedConfig);

export const getFeedTipsTypeConfig = fromFeed((feed) => orDefaultTipTypes(feed?.tipsTypeConfig));
/**
 * Passed on as stored, so it can be undefined, where `hasCommunitiesEnabled` would give false.
 */
export const getMainFeedEnabled = fromFeed((feed) => feed?.mainFeedEnabled);
/**
 * The shared constant is the same reference each time, which a fresh `[]` would not be.
 */
export const getFeedViewGroups = fromFeed((feed) => feed?._restrictedAccessUserGroupIds || EMPTY_LIST);
export const hasCommunitiesEnabled = fromFeed((feed) => feed?.groupsCanBeCommunities || false);
