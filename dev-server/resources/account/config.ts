import type { MemberConfigs } from '#/models/design/memberConfig';
import type { Platform } from '../../kit/platform';
import { configs } from '../../seed/config';

export function mountConfig({ api, db }: Platform) {
  for (const scope of ['users', 'preview']) {
    api.get(`/v1/${scope}/me/config`, ({ header }): MemberConfigs => {
      const allConfigs = [...configs(db).values()];
      const ownerId = header('x-kelvora-owner-member-id');
      return { allConfigs, currentConfig: allConfigs.find((config) => config._memberId === ownerId) };
    });
  }
}
