/** How the files of the formats that are kept offline begin, as text; a dot stands for any byte. */
const BEGINNINGS: readonly (readonly [beginning: RegExp, extension: string])[] = [
  [/^PK/, 'zip'],
  [/^\xff\xd8\xff/, 'jpg'],
  [/^\x89PNG/, 'png'],
  [/^GIF8/, 'gif'],
  [/^RIFF....WAVE/s, 'wav'],
  [/^....ftypM4A/s, 'm4a'],
  [/^....ftyp/s, 'mp4'],
  [/^\xff[\xf0\xf1\xf8\xf9]/, 'aac'],
  [/^(ID3|\xff[\xe2-\xff])/, 'mp3'],
];

/** Twelve bytes are enough. */
export function getExtensionFromFirstBytes(bytes: Uint8Array): string | undefined {
  const text = String.fromCharCode(...bytes);
  return BEGINNINGS.find(([beginning]) => beginning.test(text))?.[1];
}
