/*
 * Draws the lower strip of the controls: slider, time and full screen button. The measured width
 * of the strip sets the length of the slider. While a thumb is dragged, a local value stands in
 * for the player's time, and the parent hears of the new position once, when the drag ends. Every
 * press or drag step also goes through onEveryActions.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { formatTime } from '#/models/video/formatTime';
import { TIME_PER_TICK } from '#/models/video/playback';
import { useLayout } from '#/views/components/hooks/useLayout';
import { Text } from '#/views/components/text/Text';
import { hitslop } from '#/views/components/theme/accessibility';
import { lightGrey500, white } from '#/views/components/theme/palette';
import { CollapseIcon, FullScreenIcon } from '../../media/mediaIcons';
import { SeekSlider } from '../../media/SeekSlider';
import { VideoButton } from './videoButtons';

type Props = {
  design: Pick<Design, 'mainColor'>;
  currentTime: number;
  maxTime?: number;
  isFullscreen?: boolean;
  showScreenControls: boolean;
  showProgressBarControls: boolean;
  onEveryActions: () => void;
  /**
   * Gets the present state, not the wanted one: false means that the video is to fill the screen.
   */
  onFullscreenToggle?: (isFullscreen: boolean) => void;
  onProgressBarChange?: (value: number) => void;
};

/**
 * Kept free on both sides of the slider, and also the left offset of the slider and the time, so
 * that they line up.
 */
const MARGIN = 16;

export function VideoControlBottom(props: Props) {
  const { currentTime, maxTime, isFullscreen = false, showProgressBarControls, onEveryActions } = props;
  const t = useTranslation();
  const { onLayout, width } = useLayout();
  // The position under the thumb during a drag, and undefined at other times.
  const [intermediaryValue, setIntermediaryValue] = useState<number>();
  // Stands after the hooks, since React needs the same hooks in the same order at each render,
  // also when nothing is drawn.
  if (!props.showScreenControls && !showProgressBarControls) return null;

  // A strip of 390 gives a slider of 358. A width of 0 gives -32, and the slider waits until there
  // is room for it.
  const sliderWidth = width - 2 * MARGIN;
  // A drag to the very start gives 0, which ?? keeps; with || the time would jump back to
  // currentTime.
  const time = intermediaryValue ?? currentTime;
  return (
    <View style={styles.bar} onLayout={onLayout}>
      {showProgressBarControls && sliderWidth > 0 && !!maxTime && (
        <SeekSlider
          value={time}
          max={maxTime}
          step={TIME_PER_TICK}
          length={sliderWidth}
          color={props.design.mainColor}
          thumbSize={12}
          pressedThumbSize={20}
          touchHeight={65}
          style={styles.slider}
          onChange={(value) => {
            // Each step of a drag starts the wait for hiding again, so the controls stay while the
            // thumb moves.
            onEveryActions();
            setIntermediaryValue(value);
          }}
          onChangeFinish={(value) => {
            onEveryActions();
            // Hands the display back to currentTime. Left set, it would freeze the slider and the
            // time at the place of the last drag.
            setIntermediaryValue(undefined);
            props.onProgressBarChange?.(value);
          }}
        />
      )}
      {showProgressBarControls && (
        <Text style={styles.time}>
          {`${formatTime(time)} /  `}
          <Text style={styles.total}>{formatTime(maxTime)}</Text>
        </Text>
      )}
      {props.showScreenControls && (
        <VideoButton
          accessibilityLabel={t(`global-user:lesson.chapter.button.${isFullscreen ? 'collapse' : 'fullscreen'}`)}
          Icon={isFullscreen ? CollapseIcon : FullScreenIcon}
          size={32}
          iconSize={16}
          hitSlop={{ ...hitslop, top: 0 }}
          btnStyle={styles.screen}
          onEveryActions={onEveryActions}
          onPress={() => props.onFullscreenToggle?.(isFullscreen)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 75, pointerEvents: 'box-none' },
  slider: { position: 'absolute', bottom: 31, left: MARGIN },
  time: { position: 'absolute', bottom: 10, left: MARGIN, fontSize: 12, color: white, pointerEvents: 'none' },
  total: { color: lightGrey500 },
  screen: { position: 'absolute', right: 8, bottom: 0 },
});
