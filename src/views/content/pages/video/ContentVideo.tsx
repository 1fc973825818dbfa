import { useState } from 'react';
import type { Video } from '#/models/chapters/pageContents';
import type { Design } from '#/models/design/design';
import { getLocalPathFromState } from '#/models/offline/selectors';
import type { Maybe } from '#/models/types';
import { getVideoOverlays, getVideoRatio, getVideoUrl } from '#/models/video/videoRecord';
import { captureException } from '#/platform/reporting/crashReports';
import { eraseOfflineFile } from '#/services/offline/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { ContentVideoPlayer, type ContentVideoPlayerProps } from '../../video/ContentVideoPlayer';
import { ContentTimelineVideoPlayer } from '../../video/timeline/ContentTimelineVideoPlayer';

type Props = Omit<ContentVideoPlayerProps, 'source'> & { video?: Video; design: Design; token: Maybe<string> };

/** A lesson's own video: its offline copy, else its address, else its timeline. */
export function ContentVideo({ video, design, token, ...props }: Props) {
  const dispatch = useAppDispatch();
  const address = getVideoUrl(video, token);
  const localCopy = useAppSelector((state) => getLocalPathFromState(state, address));
  const [remoteLoaded, setRemoteLoaded] = useState<string>();

  if (!address) {
    return (
      <ContentTimelineVideoPlayer
        video={video}
        design={design}
        containerStyle={props.style}
        hideVideoControlsBar
        onEnd={props.onEnd}
        onUnplayable={props.onUnplayable}
      />
    );
  }

  // A copy that arrives while the video streams does not interrupt it.
  const uri = remoteLoaded === address ? address : (localCopy ?? address);
  return (
    <ContentVideoPlayer
      {...props}
      key={uri}
      source={{ uri }}
      videoRatio={getVideoRatio(video)}
      overlays={getVideoOverlays(video)}
      onLoad={() => uri === address && setRemoteLoaded(address)}
      onError={(error) => {
        captureException(error);
        if (uri !== address) fireAndForget(dispatch(eraseOfflineFile(address)));
        // The network has gone: a copy that came meanwhile takes over.
        else setRemoteLoaded(undefined);
      }}
    />
  );
}
