/*
 * Describes the account requests under `/member`: some concern the caller, while the export and
 * the merge flag name a user by id.
 */
import type { InterfaceContext } from '#/models/creator/account/interfaceContext';
import type { Id } from '#/models/types';
import { path } from '#/services/request/path';
import { get, post, put } from '../memberRequests';

export const getOptions = () => get(path`/member/me/options`);

export const fetchInterfaceContextUrl = () => get(path`/member/interface-context`);
export const persisteInterfaceContextUrl = (body: InterfaceContext) => post(path`/member/interface-context`, body);

/** All that the platform knows of a user. */
export const exportRgpdData = (userId: Id) => get(path`/member/users/${userId}/rgpd.pdf`);
/**
 * Sends no body: the address alone says which user is meant.
 */
export const updateMergeNeeded = (userId: Id) => put(path`/member/users/${userId}/need-merge`);
