/*
 * Builds the viewer's whole HTML as one string: library tags first, then the settings as a
 * constant, then the scripts that use it. Once everything has loaded, the page creates the scene,
 * listens for orders, starts authoring or viewing, and loads the model. A library that doesn't
 * load, or an error on that path, ends in `loadingFailed`.
 */
import type { Model3dConfig } from '#/models/chapters/pageContents';
import type { ContentSettings } from '#/models/launch/appCreationParams';
import { POST_TO_APP, toScriptValue } from '#/platform/web-view/pageText';
import { FONT, SCRIPTS } from './libraries';
import { AUTHORING_SCRIPT } from './scripts/authoring';
import { LABELS_SCRIPT } from './scripts/labels';
import { LOADING_SCRIPT } from './scripts/loading';
import { SCENE_SCRIPT } from './scripts/scene';

/** The page that draws the model. Labels and colours are no part of it: they are sent, and so change without a reload. */
export function getViewerPage(config: Model3dConfig, settings: ContentSettings, isPreview = false) {
  const { librariesUrl = '' } = settings;
  const scripts = Object.entries(SCRIPTS).map(
    ([file, digest]) =>
      `<script src="${encodeURI(`${librariesUrl}/${file}`)}" integrity="${digest}" crossorigin="anonymous" onerror="fail()"></script>`,
  );
  // Whatever goes in here becomes part of the text by which the viewer is keyed, so a change of it
  // reloads the page.
  const constants = {
    model: chooseModel(config, settings),
    font: { url: `${librariesUrl}/${FONT.file}`, digest: FONT.digest },
    environmentUrl: settings.modelEnvironmentUrl,
    isPreview,
  };

  // `fail` is defined before the library tags because their `onerror` may call it while the page
  // is still being read. Starting inside a promise lets an error thrown by `createScene` reach the
  // same `catch`.
  return `<!doctype html>
<html>
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, user-scalable=no, minimum-scale=1.0, maximum-scale=1.0">
  <script>
    ${POST_TO_APP}
    function fail() { postToApp({ message: 'loadingFailed' }); }
  </script>
  ${scripts.join('\n  ')}
</head>
<body style="margin: 0; overflow: hidden; background: white; cursor: crosshair">
  <script>
    const SETTINGS = ${toScriptValue(constants)};
    ${SCENE_SCRIPT}
    ${LOADING_SCRIPT}
    ${LABELS_SCRIPT}
    ${AUTHORING_SCRIPT}

    window.addEventListener('load', () => {
      Promise.resolve()
        .then(() => {
          createScene();
          window.addEventListener('message', (event) => event.source === window && obey(event.data));
          if (SETTINGS.isPreview) startAuthoring();
          else startViewing();
          return loadModel(SETTINGS.model);
        })
        .then(showModel)
        .catch(fail);
    });

    function obey(order) {
      if (order.message === 'setLabels') setLabels(order);
      if (order.message === 'setLightColor') setLightColor(order.lightColor);
      if (order.message === 'setBackgroundColor') setBackgroundColor(order.backgroundColor);
    }
  </script>
</body>
</html>`;
}

/** The end of `name` says what kind of file it is. */
function chooseModel({ model3dMedia, model3dRemoteUrl }: Model3dConfig, { sampleModelUrl }: ContentSettings) {
  // An uploaded file counts only with both its address and its name, as the address alone may not
  // end in the file's kind.
  if (model3dMedia?.url && model3dMedia.filename) return { url: model3dMedia.url, name: model3dMedia.filename };
  const url = model3dRemoteUrl || sampleModelUrl || '';
  // Drops the query and the fragment: `cell.glb?v=2#top` gives `cell.glb`.
  return { url, name: url.replace(/[?#].*/, '') };
}
