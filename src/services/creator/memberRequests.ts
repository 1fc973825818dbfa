/*
 * Shortens `actingRequest` to one function per HTTP method, and wraps an upload in a form.
 */
import { actingRequest } from '#/services/request/actingRequest';
import type { ApiPath } from '#/services/request/path';
import type { HttpMethod, Query } from '#/services/request/types';

// The back office's usual requests, in short.

export const get = (path: ApiPath, query?: Query) => actingRequest({ path, query });

/**
 * Calling `withBody` above its definition works because function declarations are hoisted; a
 * `const` there would throw on load.
 */
export const post = withBody('POST');
export const put = withBody('PUT');
export const del = withBody('DELETE');

/** The body of an upload. */
export function asForm(file: Blob) {
  const form = new FormData();
  form.append('file', file);
  return form;
}

function withBody(method: HttpMethod) {
  return (path: ApiPath, body?: unknown, query?: Query) => actingRequest({ method, path, body, query });
}
