import type { HostParams, UrlLaunchParams } from '#/models/launch/appCreationParams';
import type { Lesson } from '#/models/lessons/lesson';

/** The browser page that holds the app, and the window around it. On a phone there is neither. */
export type HostPageService = {
  getOrigin(): string | undefined;
  getPath(): string | undefined;
  /** The browser's Back or Forward has loaded the page: nobody has asked for its address anew. */
  isRevisited(): boolean;
  /**
   * What the page gives the launch: its global `kelvoraAppParams`, and launch parameters in its address.
   * A token is taken out of the address as it is read, so that no history entry or copied link holds it.
   */
  takeHostParams(): HostParams;
  /**
   * Notes what the page is for where the address does not tell: `takeHostParams` finds it again after a reload, and on
   * the way back to the page. Any other address that is opened is a launch of its own.
   */
  keepLaunch(params: UrlLaunchParams): void;
  /**
   * Hands the token of a pending merge to the next launch in this tab, if a page leads to it. No later one gets it.
   * A sign-on whose pages hide where one comes from (`Referrer-Policy: no-referrer`) merges nothing.
   */
  carryMergeToken(token: string): void;
  /** The lesson that a standalone package carries in its global `kelvoraInjectedData`. */
  getInjectedLesson(): Lesson | undefined;
  postToParent(message: object, targetOrigin: string): void;
  /** Asks the browser to close the page and the windows around it. It may refuse. */
  close(): void;
  /** Calls back when the page is hidden or left. The result removes the listener. */
  onLeave(listener: () => void): () => void;
  /**
   * Calls back when the page ends: at a reload, another address or a closed tab, and not when it is only hidden. It may
   * stay after all, as for an address that turns out to be a download.
   */
  onEnd(listener: () => void): () => void;
};

export declare const hostPage: HostPageService;
