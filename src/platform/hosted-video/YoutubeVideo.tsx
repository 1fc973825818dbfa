import type { ReactNode } from 'react';

export type HostedVideoProps = {
  /** The video's id at its host. */
  id: string;
  title: string;
  width: number;
  height: number;
  autoplay?: boolean;
  onEnd?: () => void;
};

export declare const YoutubeVideo: (props: HostedVideoProps) => ReactNode;
