import { useEffect } from 'react';
import { keepScreenAwake } from '#/platform/system/keepAwake';
import { VideoView, type VideoViewProps } from '#/platform/video/VideoView';
import { useReportMediaUse } from '../media/useReportMediaUse';

/** The video view of every player: while it plays, the screen stays on and the learner is not idle. */
export function KeepAwakeVideo(props: VideoViewProps) {
  const { paused } = props;
  useReportMediaUse(!paused);
  useEffect(() => (paused ? undefined : keepScreenAwake()), [paused]);
  return <VideoView {...props} />;
}
