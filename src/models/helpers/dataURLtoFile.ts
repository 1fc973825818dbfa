/** For browsers: the bytes of a data URL in Base64, with its MIME type. */
export function dataURLtoFile(dataUrl: string, fileName = '') {
  const [head = '', base64 = ''] = dataUrl.split(',');
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  return new File([bytes], fileName, { type: /:(.*?);/.exec(head)?.[1] });
}
