import { POST_TO_APP, toScriptValue } from '#/platform/web-view/pageText';
import { generateApiAsJavascript, type InitialData } from './generateApiAsJavascript';
import { UNLOAD_EVENT } from './unloadEvent';

/** Posted once the package is gone, after all that it had to say. */
export const PACKAGE_GONE = 'SCORM_PACKAGE_GONE';

/** For the page's web view: removes the package, which then saves what it saves only as it is left. */
export const REMOVE_PACKAGE = 'window.removePackage && window.removePackage()';

type Options = { entryUrl: string; title: string; baseDomain?: string; data: InitialData };

/** The page around a package: the run-time API, and a frame in which the package looks for it. */
export const getScormPage = ({ entryUrl, title, baseDomain, data }: Options) => `<!doctype html>
<html>
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1.0, minimum-scale=1.0, user-scalable=no">
  <script>${POST_TO_APP}${UNLOAD_EVENT}</script>
  ${generateApiAsJavascript(data)}
</head>
<body style="margin: 0">
  <iframe class="lms-frame" allow="autoplay; fullscreen" style="position: fixed; width: 100%; height: 100%; border: 0"></iframe>
  <script>
    (function () {
      var frame = document.querySelector('.lms-frame');
      frame.title = ${toScriptValue(title)};
      window.browser = frame.contentWindow.browser = 'chrome';
      var baseDomain = ${toScriptValue(baseDomain)};
      if (baseDomain) document.domain = baseDomain;

      var MOUSE_EVENTS = { touchstart: 'mousedown', touchmove: 'mousemove', touchend: 'mouseup' };
      function asMouse(event) {
        var touch = event.changedTouches[0];
        touch.target.dispatchEvent(new MouseEvent(MOUSE_EVENTS[event.type], {
          bubbles: true, cancelable: true, view: window,
          screenX: touch.screenX, screenY: touch.screenY, clientX: touch.clientX, clientY: touch.clientY
        }));
        event.preventDefault();
      }

      keepUnloadEvent(frame);

      // Unlike a navigation, a removal raises no "beforeunload", and no question whether to stay.
      function announceEnd(page) {
        page.dispatchEvent(new page.Event('beforeunload', { cancelable: true }));
      }
      window.removePackage = function () {
        clearTimeout(start);
        if (frame.isConnected) forEachPage(frame.contentWindow, announceEnd);
        frame.remove();
        postToApp({ type: ${toScriptValue(PACKAGE_GONE)} });
      };

      var start = setTimeout(function () {
        frame.src = ${toScriptValue(entryUrl)};
        for (var type in MOUSE_EVENTS) document.addEventListener(type, asMouse, { capture: true, passive: false });
      }, 200);
    })();
  </script>
</body>
</html>`;
