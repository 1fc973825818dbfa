import { LAUNCH_MARKER } from '#/models/web-content/launchRules';
import { toScriptValue } from '#/platform/web-view/pageText';

/** Makes the launch button open the activity's frame as a page. The outside platform redraws that button at will. */
export const WATCH_LAUNCH_BUTTON = `(function () {
  function launch(event) {
    var frames = document.getElementsByName('scormIframe');
    if (frames.length === 0) return;
    event.preventDefault();
    event.stopPropagation();
    window.open(frames[frames.length - 1].src + ${toScriptValue(LAUNCH_MARKER)});
  }
  setInterval(function () {
    var button = document.querySelector('.js-launch-lo');
    if (button && button.className.indexOf('--office') < 0) button.addEventListener('click', launch, true);
  }, 1500);
})()`;

export const openOnClick = (url: string) => `(function () {
  var content = document.querySelector('.CmpLaunchContent');
  if (content) content.addEventListener('click', function () { window.open(${toScriptValue(url)}); });
})()`;
