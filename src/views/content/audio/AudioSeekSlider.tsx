/*
 * Adapts the general `SeekSlider` to the audio controls, with a fixed colour and thumb size, and
 * wraps each value in an array of one for the callbacks.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { bodyText } from '#/views/components/theme/palette';
import { SeekSlider } from '../media/SeekSlider';

type Props = {
  /** Like `interval` and `max`, in milliseconds. */
  currentTime: number;
  /**
   * Doubles as the slider's step: at 200, a drag moves in fifths of a second.
   */
  interval: number;
  max: number;
  sliderLength: number;
  containerStyle?: StyleProp<ViewStyle>;
  onValuesChange: (values: [number]) => void;
  onValuesChangeFinish: (values: [number]) => void;
};

export function AudioSeekSlider(props: Props) {
  return (
    <SeekSlider
      value={props.currentTime}
      max={props.max}
      step={props.interval}
      length={props.sliderLength}
      color={bodyText}
      thumbSize={10}
      style={props.containerStyle}
      onChange={(value) => props.onValuesChange([value])}
      onChangeFinish={(value) => props.onValuesChangeFinish([value])}
    />
  );
}
