import { getLinkKind } from '#/models/links/getLinkKind';

// For the pages that the app writes itself, as text.

/** The value as a JavaScript literal that cannot end its script element, whatever it holds. */
export const toScriptValue = (value: unknown) =>
  (JSON.stringify(value) ?? 'undefined').replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

/**
 * Defines `postToApp(message)`, which hands the message's JSON text to the web view's `onMessage`. A browser does so
 * before the function returns, so that even what a page says as it is removed is heard.
 */
export const POST_TO_APP = `function postToApp(message) {
  var text = JSON.stringify(message);
  if (window.ReactNativeWebView) return window.ReactNativeWebView.postMessage(text);
  try {
    window.parent.dispatchEvent(new window.parent.MessageEvent('message', { data: text, source: window }));
  } catch (error) {
    // A page of another origin may only post.
    window.parent.postMessage(text, '*');
  }
}`;

export const isWebAddress = (url: string) => getLinkKind(url) === 'web';

/** Nothing for a text that is not the JSON of an object. */
export function parseMessage(text: string): Record<string, unknown> | undefined {
  try {
    const message = JSON.parse(text);
    return typeof message === 'object' && message !== null ? message : undefined;
  } catch {
    return undefined;
  }
}

export const originOf = (url = '') => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();
