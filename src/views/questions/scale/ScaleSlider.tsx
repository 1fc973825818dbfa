/*
 * Lays out a picture, the name of the selected step and a track with a knob, and gets step indexes
 * from gestures through `useSlider`. It is controlled: the knob is drawn from `selectedIndex`, so
 * the parent must answer `onSelect` with a new index for the knob to move. What the picture shows
 * is up to the caller, who is given only the size to draw it in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Choice, Question } from '#/models/quizz/question';
import { OWN_GESTURES } from '#/views/components/gestures/dragStyles';
import { useSlider } from '#/views/components/gestures/useSlider';
import { useLayout } from '#/views/components/hooks/useLayout';
import { Text } from '#/views/components/text/Text';
import { barTrack } from '#/views/components/theme/palette';
import { SliderMarker } from './SliderMarker';

export type SliderProps = {
  question: Question;
  choices: readonly Choice[];
  selectedIndex: number;
  questionIsAnswered?: boolean;
  design: Design;
  /** At each step that the knob passes. */
  onSelect: (index: number) => void;
};

type Props = SliderProps & {
  /** The knob has been let go. */
  onSettle: (index: number) => void;
  renderPicture: (size: number) => ReactNode;
};

const LENGTH = 280;
const KNOB = 26;
/**
 * How far the knob's left edge can go: 280 - 26 = 254.
 */
const TRAVEL = LENGTH - KNOB;

/** A picture of the chosen step, its name, and the slider. The picture gives way in a low window. */
export function ScaleSlider(props: Props) {
  const { choices, design } = props;
  const window = useWindowDimensions();
  // The height of the stage alone. The picture in it is positioned absolutely, so its size can't
  // feed back into the height that it is computed from.
  const { height, onLayout } = useLayout();
  const max = Math.max(choices.length - 1, 0);
  // An index beyond the choices falls back to the first step. Without choices, `max` is 0 and
  // `name` is undefined.
  const value = props.selectedIndex <= max ? props.selectedIndex : 0;
  const name = choices[value]?.name;
  // With 5 choices, index 3 stands at 3 / 4 * 254 = 190.5. A single choice would divide 0 by 0, so
  // it stays at the left.
  const offset = max > 0 ? (value / max) * TRAVEL : 0;
  // The knob's centre runs from 13 to 267 within the 280, hence a length of TRAVEL, inset by half
  // a knob.
  const { sliderProps, isPressed } = useSlider({
    value,
    max,
    step: 1,
    length: TRAVEL,
    inset: KNOB / 2,
    disabled: props.questionIsAnswered,
    onChange: props.onSelect,
    onChangeFinish: props.onSettle,
  });

  // Steps are given to assistive technology from 1, so index 0 of 5 reads as 1 of 5. The coloured
  // part is one knob wider than `offset`, so it ends at the knob's right edge.
  return (
    <View style={styles.column}>
      <View aria-hidden onLayout={onLayout} style={styles.stage}>
        <View style={styles.picture}>{props.renderPicture(Math.min(260, 0.55 * window.width, height))}</View>
      </View>
      <Text style={[styles.name, { color: design.mainColor }]}>{name}</Text>
      <View
        {...sliderProps}
        aria-label={props.question.title}
        aria-valuemin={1}
        aria-valuemax={max + 1}
        aria-valuenow={value + 1}
        aria-valuetext={name}
        style={[styles.slider, OWN_GESTURES]}
      >
        <View style={styles.track}>
          <View style={[styles.passed, { width: offset + KNOB, backgroundColor: design.mainColor }]} />
          <View style={[styles.knob, { left: offset }]}>
            <SliderMarker outerColor={barTrack} innerColor="#979797" size={KNOB} pressed={isPressed} />
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * The track takes no pointer events, so a touch targets the slider around it, which is 48 high
 * against 26.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, width: '100%', alignItems: 'center', paddingBottom: 100 },
  stage: { flexGrow: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch' },
  picture: { position: 'absolute' },
  name: { width: LENGTH, marginVertical: 10, fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  slider: { width: LENGTH, height: 48, justifyContent: 'center', borderRadius: 24, outlineOffset: 4 },
  track: { height: KNOB, borderRadius: KNOB / 2, backgroundColor: '#EBEAEA', pointerEvents: 'none' },
  passed: { height: KNOB, borderRadius: KNOB / 2 },
  knob: { position: 'absolute' },
});
