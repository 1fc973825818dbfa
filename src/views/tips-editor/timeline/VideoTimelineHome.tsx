/*
 * Shows the tip's video in a square above its timeline, or beside it on a low screen, with the bar
 * of actions underneath. The time runs two ways: the player reports its position through
 * `onChange`, and the strip sends the player to a time through its handle. `currentTime` is what
 * the strip and the bar draw, while `requestedTime` is an order to the player that is dropped once
 * the player reports back. Pressing a part or an overlay opens its edit page.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import { getTimelinePartLinkedOverlay, isInsertOverlay } from '#/models/tips/video/overlays';
import { isMarkerOnInsert } from '#/models/tips/video/positions';
import { getTipVideoDuration } from '#/models/tips/video/timelineParts';
import type { TipOverlay, TipTimelinePart } from '#/models/tips/video/tipVideo';
import {
  pushEditTipsInsertPage,
  pushEditTipsOverlayPage,
  pushEditVideoTimelinePage,
} from '#/navigation/actions/tipsEditor';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useLayout } from '#/views/components/hooks/useLayout';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';
import { editorGrey } from '#/views/components/theme/palette';
import type { TimelinePlayerHandle } from '#/views/content/video/timeline/TimelinePlayer';
import { TipsVideoPlayerWithFocus } from '#/views/content/video/timeline/TipsVideoPlayer';
import { useOnChange } from '#/views/content/video/useOnChange';
import { TimelineScrubber } from './TimelineScrubber';
import { VideoActionBar } from './VideoActionBar';

type Props = { currentTip: Tip; design: Design; markerPosition?: number };

/** The least that the strip below the picture gets, in points and as a share of the height. */
const STRIP_HEIGHT = 190;
/**
 * Below a height of about 576 points the fixed least wins over the share: a height of 500 would
 * give 165, so the strip gets 190, while a height of 700 gives it 231.
 */
const STRIP_SHARE = 0.33;

/** The video as it will play, over its timeline. The marker says where the next text, pause or sequence goes. */
export function VideoTimelineHome({ currentTip, design, markerPosition }: Props) {
  const dispatch = useAppDispatch();
  const frames = useAppSelector((state) => state.memberTips.frames);
  const isLow = useAppSelector(isLowScreen);
  const { width, height, onLayout } = useLayout();
  const player = useRef<TimelinePlayerHandle>(null);
  // The marker may lie past the end of the tip, so it is held to the duration: a marker of 6000 on
  // a tip of 5000 starts at 5000.
  const [currentTime, setCurrentTime] = useState(Math.min(markerPosition ?? 0, getTipVideoDuration(currentTip)));
  // Where the player has yet to go.
  const [requestedTime, setRequestedTime] = useState(markerPosition || undefined);
  // Follows the player's own events. While it is true the strip can't be scrolled, so the two
  // don't both set the time.
  const [isPlaying, setIsPlaying] = useState(false);

  // A marker that changes while the screen is open becomes a new request. An undefined one is
  // passed over, so it doesn't take away a request that still waits.
  useOnChange(markerPosition, () => markerPosition !== undefined && setRequestedTime(markerPosition));
  const pause = () => player.current?.pause();
  const isFocused = useIsFocused();
  // A screen that lies under a pushed one stays mounted, so without this the video would play on
  // behind the edit page.
  useOnChange(isFocused, () => isFocused || pause());

  // Straight to the player: by way of `requestedTime`, each step of the strip would draw everything twice.
  const changeCurrentTime = (position: number) => {
    // The strip can report a time beyond either end, and the time that is shown stays between 0
    // and the duration.
    setCurrentTime(Math.max(0, Math.min(position, getTipVideoDuration(currentTip))));
    player.current?.goToTime(position);
  };
  const goToEditTipOverlay = useStableCallback((overlay: TipOverlay) => {
    const { cid } = overlay;
    // Inserts have a page of their own, and the other overlays share one. The marker goes along to
    // either.
    if (isInsertOverlay(overlay)) dispatch(pushEditTipsInsertPage({ insertId: cid, markerPosition: requestedTime }));
    else dispatch(pushEditTipsOverlayPage({ overlayId: cid, markerPosition: requestedTime }));
  });
  const goToEditTimelinePart = useStableCallback((part: TipTimelinePart) => {
    // A part that belongs to an insert is edited as that insert. Only a part without one opens the
    // page for timeline parts.
    const insert = getTimelinePartLinkedOverlay(currentTip, part);
    if (insert) goToEditTipOverlay(insert);
    else dispatch(pushEditVideoTimelinePage({ timelinePartId: part.cid }));
  });

  // With the marker on an insert, neither another insert nor a video can be added there, so both
  // buttons go off together.
  const isOnPause = isMarkerOnInsert(currentTip, currentTime);
  // On a low screen the picture takes the full height, as the strip stands beside it. Otherwise it
  // is the largest square that leaves the strip its height: 390 by 700 gives min(390, 469) = 390,
  // and 390 by 500 gives min(390, 310) = 310.
  const side = isLow ? height : Math.min(width, height - Math.max(STRIP_HEIGHT, STRIP_SHARE * height));
  return (
    <View style={styles.page}>
      <View onLayout={onLayout} style={[styles.body, isLow && styles.row]}>
        <View style={styles.stage}>
          <View style={{ width: side, height: side }}>
            <TipsVideoPlayerWithFocus
              ref={player}
              tips={currentTip}
              design={design}
              requestedTime={requestedTime}
              hideVideoControlsBar
              pauseOnFirstTouch
              showScreenControls={false}
              showTimeMoveControls={false}
              showProgressBarControls={false}
              showSoundControls={false}
              onChange={(position) => {
                // The player has spoken, so its position becomes the shown time and the request
                // ends. A request left standing would still be passed to the player on later
                // renders.
                setCurrentTime(position);
                setRequestedTime(undefined);
              }}
              onPlay={() => setIsPlaying(true)}
              onPause={() => setIsPlaying(false)}
              onEnd={() => setIsPlaying(false)}
            />
          </View>
        </View>
        <TimelineScrubber
          tips={currentTip}
          frames={frames}
          design={design}
          currentTime={currentTime}
          enableScroll={!isPlaying}
          onTimeChange={changeCurrentTime}
          onTimelinePress={goToEditTimelinePart}
          onOverlayPress={goToEditTipOverlay}
          onBarPress={pause}
        />
      </View>
      <VideoActionBar currentTime={currentTime} disableAddInsert={isOnPause} disableAddVideo={isOnPause} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: editorGrey },
  body: { flex: 1 },
  row: { flexDirection: 'row' },
  stage: { alignItems: 'center' },
});
