import { actingRequest } from '#/services/request/actingRequest';
import { path } from '#/services/request/path';

export const fetchConfig = () => actingRequest({ path: path`/member/config/me` });

export const getOptions = () => actingRequest({ path: path`/member/me/options` });

export const fetchInterfaceContextUrl = () => actingRequest({ path: path`/member/interface-context` });
