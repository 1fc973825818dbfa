import type { ReactNode } from 'react';

export type HostedVideoProps = {
  /** The video's id at its host. */
  id: string;
  title: string;
  /** Where the player says that it stands: hosts refuse those that don't. A browser's is on the app's own page. */
  siteUrl?: string;
  width: number;
  height: number;
  autoplay?: boolean;
  onEnd?: () => void;
  /** The host has no such video, or doesn't let it be shown here. */
  onUnplayable?: () => void;
  /** The player itself is gone: on a device, the system takes the memory of pages in the background. */
  onGone?: () => void;
};

export declare const YoutubeVideo: (props: HostedVideoProps) => ReactNode;
