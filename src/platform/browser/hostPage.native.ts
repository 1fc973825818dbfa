import type { HostPageService } from './hostPage';

export const hostPage = {
  getOrigin: () => undefined,
  getPath: () => undefined,
  isRevisited: () => false,
  takeHostParams: () => ({}),
  keepLaunch() {},
  carryMergeToken() {},
  getInjectedLesson: () => undefined,
  postToParent() {
    throw new Error('There is no host window on a device');
  },
  close() {},
  onLeave: () => () => {},
  onEnd: () => () => {},
} satisfies HostPageService;
