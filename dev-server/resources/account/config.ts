/*
 * Tells users which member configs they have and which one is current, and stores the extra data
 * they hand in. Halden's config carries compulsory questions until that data is stored, so the PUT
 * changes what the next GET answers.
 */
import type { MemberConfig, MemberConfigs } from '#/models/design/memberConfig';
import type { Id } from '#/models/types';
import type { Platform } from '../../kit/platform';
import { configs } from '../../seed/config';
import { COMPULSORY_FIELDS, extData, memberships } from '../../seed/halden';
import { HALDEN } from '../../seed/organisation';

export function mountConfig({ api, db }: Platform) {
  // A user with an entry in `memberships` gets just the members listed there; one without an entry
  // gets every config except Halden's.
  const belongsTo = (userId: Id, { _memberId }: MemberConfig) =>
    memberships(db).get(userId)?.includes(_memberId) ?? _memberId !== HALDEN.ownerId;

  const withQuestions = (userId: Id, config: MemberConfig): MemberConfig =>
    config._memberId === HALDEN.ownerId && !extData(db).has(userId)
      ? { ...config, compulsoryFieldsInfos: COMPULSORY_FIELDS }
      : config;

  for (const scope of ['users', 'preview']) {
    api.get(`/v1/${scope}/me/config`, ({ user, header }): MemberConfigs => {
      const allConfigs = [...configs(db).values()]
        .filter((config) => belongsTo(user._id, config))
        .map((config) => withQuestions(user._id, config));
      const ownerId = header('x-kelvora-owner-member-id');
      // Stays undefined when the header names none of the user's own configs.
      return { allConfigs, currentConfig: allConfigs.find((config) => config._memberId === ownerId) };
    });
  }

  api.put('/v1/user/user-ext-data', ({ user, body }) => void extData(db).set(user._id, body));
}
