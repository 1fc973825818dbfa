import type { DocumentFullScreenService } from './documentFullScreen';

export const documentFullScreen = {
  isEnabled: Boolean(document.fullscreenEnabled),
  request,
  exit,
  toggle: () => (document.fullscreenElement ? exit() : request()),
  onExit(listener) {
    const onChange = () => document.fullscreenElement || listener();
    document.addEventListener('fullscreenchange', onChange);
    return () => document.removeEventListener('fullscreenchange', onChange);
  },
} satisfies DocumentFullScreenService;

// Where it is refused, the player still fills the window.
function request() {
  if (document.fullscreenEnabled) document.documentElement.requestFullscreen().catch(() => {});
}

function exit() {
  if (document.fullscreenElement) document.exitFullscreen().catch(() => {});
}
