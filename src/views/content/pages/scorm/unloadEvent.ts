/**
 * Defines `forEachPage(page, act)`, for a window and all the frames in it, and `keepUnloadEvent(frame)`.
 *
 * Many packages save in "unload", which some browsers have given up. There they are called at "pagehide" instead, once
 * their page's window has been changed. Nothing tells when a page begins, so the frame is searched for new ones all the
 * time, and whenever a script looks for the run-time API.
 */
export const UNLOAD_EVENT = `function forEachPage(page, act) {
  try {
    act(page);
    for (var index = 0; index < page.length; index++) forEachPage(page[index], act);
  } catch (error) {
    // A frame of another origin.
  }
}

function keepUnloadEvent(frame) {
  var policy = document.featurePolicy;
  if (!policy || policy.allowsFeature('unload')) return;

  function search() {
    if (frame.isConnected) forEachPage(frame.contentWindow, replaceUnload);
  }
  setInterval(search, 4);
  ['API', 'API_1484_11'].forEach(function (name) {
    var api = window[name];
    Object.defineProperty(window, name, { get: function () { search(); return api; } });
  });
}

function replaceUnload(page) {
  if (page.replacesUnload) return;
  page.replacesUnload = true;
  ['addEventListener', 'removeEventListener'].forEach(function (name) {
    var original = page[name];
    page[name] = function (type, listener, options) {
      original.call(page, type === 'unload' ? 'pagehide' : type, listener, options);
    };
  });
  Object.defineProperty(page, 'onunload', { value: null, writable: true });
  page.addEventListener('pagehide', function (event) {
    var attribute = page.document.body && page.document.body.getAttribute('onunload');
    var handler = page.onunload || (attribute && new page.Function('event', attribute));
    if (handler) handler.call(page, event);
  });
}`;
