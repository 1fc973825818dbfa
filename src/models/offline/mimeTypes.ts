import type { Keyed } from '#/models/helpers/collections';

const EXTENSIONS: ReadonlyMap<string, string> = new Map([
  ['image/apng', 'apng'],
  ['image/avif', 'avif'],
  ['image/bmp', 'bmp'],
  ['image/gif', 'gif'],
  ['image/heic', 'heic'],
  ['image/heif', 'heif'],
  ['image/jpeg', 'jpeg'],
  ['image/jpg', 'jpg'],
  ['image/png', 'png'],
  ['image/svg+xml', 'svg'],
  ['image/tiff', 'tif'],
  ['image/webp', 'webp'],
  ['audio/aac', 'aac'],
  ['audio/mp3', 'mp3'],
  ['audio/mp4', 'm4a'],
  ['audio/mpeg', 'mp3'],
  ['audio/ogg', 'oga'],
  ['audio/wav', 'wav'],
  ['audio/wave', 'wav'],
  ['audio/x-aac', 'aac'],
  ['audio/x-m4a', 'm4a'],
  ['audio/x-wav', 'wav'],
  ['video/mp4', 'mp4'],
  ['video/quicktime', 'qt'],
  ['video/webm', 'webm'],
  ['application/pdf', 'pdf'],
  ['application/zip', 'zip'],
  ['application/x-zip-compressed', 'zip'],
  ['application/mp4', 'mp4'],
  ['application/json', 'json'],
  ['application/xml', 'xml'],
  ['text/html', 'html'],
  ['text/plain', 'txt'],
  ['text/xml', 'xml'],
]);

/** Knows media, and what servers send in their place. Parameters, as in "audio/ogg; codecs=opus", are ignored. */
export function getExtensionFromMimeType(mimeType: string | null | undefined): string | undefined {
  if (!mimeType) return undefined;
  return EXTENSIONS.get(mimeType) ?? EXTENSIONS.get(mimeType.replace(/;.*/, '').trim().toLowerCase());
}

/** What cameras and galleries make, by the extension of its files. */
const MIME_TYPES: Keyed<string> = {
  gif: 'image/gif',
  heic: 'image/heic',
  heif: 'image/heif',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
  '3gp': 'video/3gpp',
  avi: 'video/x-msvideo',
  m4v: 'video/x-m4v',
  mkv: 'video/x-matroska',
  mov: 'video/quicktime',
  mp4: 'video/mp4',
  webm: 'video/webm',
};

/** Of a picture or a video on the device. */
export const getMimeTypeFromFileName = (name: string): string =>
  MIME_TYPES[name.slice(name.lastIndexOf('.') + 1).toLowerCase()] ?? 'application/octet-stream';

/** What file stores say of a package or a medium that they know nothing about: only the file itself can tell. */
export const isVagueType = (mimeType: string | undefined) =>
  /^\s*application\//i.test(mimeType ?? '') && namesAFormat(mimeType) && !getExtensionFromMimeType(mimeType);

/** False for no type, and for those that file stores make up when they don't know what they hold. */
export const namesAFormat = (mimeType: string | undefined) =>
  /^\s*(application|audio|font|image|message|model|text|video)\/(?!(x-|force-)download|unknown)/i.test(mimeType ?? '');
