import { isMemberConfig } from '#/models/design/configShapes';
import type { MemberConfigs } from '#/models/design/memberConfig';
import { listOf, orLeftOut, recordWith } from '#/models/helpers/shapes';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

const hasConfigs = recordWith({ allConfigs: listOf(isMemberConfig), currentConfig: orLeftOut(isMemberConfig) });

/** A preview has its design from the launch: it only checks its token here, and gets no body. */
export const getConfig = () =>
  apiRequest<MemberConfigs | undefined>(({ integrationType }) => ({
    scope: 'users',
    path: path`/me/config`,
    ...(integrationType === 'preview' ? { method: 'HEAD' } : { accepts: hasConfigs }),
  }));
