import { randomBytes } from 'node:crypto';
import express from 'express';
import { type Database, table } from './database';
import { HttpError, orNotFound } from './HttpError';
import { newId } from './ids';
import type { Platform } from './platform';

type Slot = { readonly signature: string; readonly mimeType?: string; readonly file?: Buffer };

const slots = table(() => new Map<string, Slot>());

/** An address that takes a file of this type by PUT, and the one under which anybody can then read it. */
export function signUpload(db: Database, origin: string, mimeType: string | undefined) {
  const key = newId();
  const signature = randomBytes(16).toString('hex');
  slots(db).set(key, { signature, mimeType });
  const url = `${origin}/storage/${key}`;
  return { url, signedRequest: `${url}?signature=${signature}` };
}

/** The object storage behind the signed addresses. Like a real one, it refuses headers that were not signed for. */
export function mountStorage({ app, db }: Platform) {
  app.put('/storage/:key', express.raw({ type: () => true, limit: '200mb' }), (request, response) => {
    const slot = slots(db).get(request.params.key);
    const mimeType = request.get('content-type');
    const isSigned = slot && slot.signature === request.query.signature && (slot.mimeType ?? mimeType) === mimeType;
    if (!isSigned || request.get('x-amz-acl') !== 'public-read') throw new HttpError(403, { message: 'Bad signature' });
    slots(db).set(request.params.key, { ...slot, mimeType, file: request.body });
    response.end();
  });

  app.get('/storage/:key', (request, response) => {
    const slot = slots(db).get(request.params.key);
    const file = orNotFound(slot?.file);
    // An upload shares the app's origin here, and must not run as a page of it.
    response
      .set('content-security-policy', 'sandbox')
      .type(slot?.mimeType ?? 'bin')
      .send(file);
  });
}
