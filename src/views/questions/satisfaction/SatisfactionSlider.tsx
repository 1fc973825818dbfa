/*
 * Couples the shared slider with the animated faces through one `progress` value, which lasts as
 * long as the component. A step that the knob passes sets the value to the start of that step's
 * face; letting go runs it to the end of the same stretch.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER } from '#/views/components/animation/animationValues';
import { createAnimatedValue } from '#/views/components/animation/createAnimatedValue';
import { ScaleSlider, type SliderProps } from '../scale/ScaleSlider';
import { getFaceSegment } from '../scale/scalePositions';
import { SatisfactionFacesAnimation } from './SatisfactionFacesAnimation';

/** The faces that the knob passes keep still. The one that it is left on comes to life, once. */
export function SatisfactionSlider(props: SliderProps) {
  const count = props.choices.length;
  const [progress] = useState(() => createAnimatedValue(getFaceSegment(props.selectedIndex, count).start));

  const show = (index: number) => {
    // This also stops a face that is playing.
    progress.setValue(getFaceSegment(index, count).start);
    props.onSelect(index);
  };
  // Runs from wherever the value stands: the start of the stretch after `show`, or its end if this
  // face has already played, in which case nothing moves.
  const play = (index: number) => {
    const toValue = getFaceSegment(index, count).end;
    Animated.timing(progress, {
      toValue,
      duration: 1500,
      easing: Easing.linear,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  };

  // Plays the face that is selected at mount, without making the effect depend on later
  // selections.
  const playSelection = useEffectEvent(() => play(props.selectedIndex));
  useEffect(() => playSelection(), []);

  return (
    <ScaleSlider
      {...props}
      onSelect={show}
      onSettle={play}
      renderPicture={(size) => <SatisfactionFacesAnimation size={size} progress={progress} />}
    />
  );
}
