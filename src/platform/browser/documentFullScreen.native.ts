import type { DocumentFullScreenService } from './documentFullScreen';

export const documentFullScreen = {
  isEnabled: false,
  request() {},
  exit() {},
  toggle() {},
  onExit: () => () => {},
} satisfies DocumentFullScreenService;
