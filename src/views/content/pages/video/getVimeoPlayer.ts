import { POST_TO_APP, toScriptValue } from '#/platform/web-view/pageText';

const VIMEO_PLAYER_SITE = 'https://player.vimeo.com';

type Options = { videoId: string; loop?: boolean; speed?: boolean; controls?: boolean; autoplay?: boolean };

/** A page around the host's player, which posts each of its events as `{ name, data }`. */
export function getVimeoPlayer({ videoId, loop = false, speed = true, controls = true, autoplay = false }: Options) {
  const options = {
    url: `${VIMEO_PLAYER_SITE}/video/${videoId}`,
    width: '100%',
    height: '100%',
    api: true,
    byline: false,
    responsive: true,
    portrait: false,
    playsinline: true,
    autoplay,
    loop,
    controls,
    speed,
  };
  return `<!doctype html>
<html>
<head>
  <meta name="viewport" content="width=device-width,initial-scale=1,user-scalable=yes">
  <script src="${VIMEO_PLAYER_SITE}/api/player.js"></script>
</head>
<body style="margin: 0; overflow: hidden; background: black">
  <div id="myVideo"></div>
  <script>
    ${POST_TO_APP}
    function send(name, data) {
      try { postToApp({ name: name, data: data }); } catch (error) { console.error(error); }
    }
    setTimeout(function () { send('ready'); }, 0);
    var player = new Vimeo.Player('myVideo', ${toScriptValue(options)});
    player.ready().catch(function () { send('error'); });
    ['play', 'pause', 'progress', 'ended'].forEach(function (name) {
      player.on(name, function (data) { send(name, data); });
    });
  </script>
</body>
</html>`;
}
