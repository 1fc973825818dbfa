// The grammar of RFC 3986, with letters beyond ASCII allowed. `URL` accepts far more, and differs between platforms.
const CHARACTER = String.raw`(?:[\w\-.~!$&'()*+,;=\u00a1-\uffff]|%[\da-f]{2})`;
const USER = `(?:(?:${CHARACTER}|:)*@)?`;
const HOST = String.raw`(?:\[[\da-f:.]+\]|${CHARACTER}+)(?::\d*)?`;
const REST = `(?:${CHARACTER}|[:@/?])*`;

const WEB_ADDRESS = new RegExp(`^[a-z][a-z0-9+.-]*://${USER}${HOST}(?:[/?]${REST})?(?:#${REST})?$`, 'i');

/** An absolute address with a host, of any scheme. */
export const isValidWebAddress = (text: string) => WEB_ADDRESS.test(text);
