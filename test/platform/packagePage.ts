import type { WebView } from './webView';

type Read = (name: string) => string;
type Write = (name: string, value: unknown) => string;

/** What the device's web view has made of the page around a SCORM package. A test plays the part of the package. */
export type PackagePage = {
  readonly API: { LMSGetValue: Read; LMSSetValue: Write; LMSFinish(): string };
  readonly API_1484_11: { GetValue: Read; SetValue: Write; Terminate(): string };
  /** The package's "unload" event. */
  onUnload?: () => void;
};

/** Runs the scripts of the page. Like a device, it runs what the app injects later, and not at once. */
export function openPackagePage(view: WebView): PackagePage {
  const page = {
    postMessage() {},
    ReactNativeWebView: { postMessage: (text: string) => view.post(text) },
    onUnload: undefined as (() => void) | undefined,
  };
  const frame = {
    isConnected: true,
    contentWindow: { length: 0, Event, dispatchEvent() {} },
    remove() {
      frame.isConnected = false;
      page.onUnload?.();
    },
  };
  const document = { querySelector: () => frame, addEventListener() {} };
  const scripts = [...(view.source.html ?? '').matchAll(/<script>(.*?)<\/script>/gs)].map(([, script]) => script);
  new Function('window', 'document', scripts.join('\n'))(page, document);
  view.onScript = (script) => void setTimeout(() => new Function('window', script)(page));
  return page as unknown as PackagePage;
}
