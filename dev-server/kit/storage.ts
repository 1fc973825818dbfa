import { randomBytes } from 'node:crypto';
import express, { type Request, type Response } from 'express';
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

export const readUpload = (db: Database, url: string | undefined) =>
  slots(db).get(url?.slice(url.lastIndexOf('/') + 1) ?? '')?.file;

/** The object storage behind the signed addresses. Like a real one, it refuses headers that were not signed for. */
export function mountStorage({ app, db, trouble }: Platform) {
  app.use('/storage', express.raw({ type: () => true, limit: '200mb' }));
  app.put('/storage/:key', trouble);

  app.put('/storage/:key', (request, response) => {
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
    response.set({ 'content-security-policy': 'sandbox', 'accept-ranges': 'bytes' }).type(slot?.mimeType ?? 'bin');
    sendAskedRange(request, response, file);
  });
}

/** A player moves within a video by asking for parts of it. */
function sendAskedRange(request: Request, response: Response, file: Buffer) {
  const ranges = request.range(file.length);
  if (ranges === -1) return response.status(416).set('content-range', `bytes */${file.length}`).end();

  const [range, ...others] = Array.isArray(ranges) ? ranges : [];
  if (!range || others.length > 0) return response.send(file);

  const { start, end } = range;
  return response
    .status(206)
    .set('content-range', `bytes ${start}-${end}/${file.length}`)
    .send(file.subarray(start, end + 1));
}
