/*
 * Shows a rating as a row of full and empty stars, and takes a new one when the caller passes
 * `onPress`. The rating is rounded to whole stars, and `drawStar` then fills the positions up to
 * that number. The still row and the pressable one share `drawStar`, so their stars look the same.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { emptyStar } from '#/views/components/theme/palette';
import { EmptyStarIcon, RatingIcon } from '../lessonIcons';

type Props = {
  rating?: number;
  nbrOfStars?: number;
  starSize?: number;
  fullStarColor?: string;
  emptyStarColor?: string;
  disabled?: boolean;
  /** Says more exactly than the stars what they show. */
  label?: string;
  /** The position counts from 1. */
  onPress?: (position: number) => void;
  starStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

export function StarRatingBar(props: Props) {
  const { nbrOfStars = 5, starSize = 20, fullStarColor, emptyStarColor = emptyStar, onPress } = props;
  // There are no half stars: 3.5 fills four and 3.4 fills three. The `|| 0` turns a NaN rating
  // into no stars, so that the label can't read `NaN/5`.
  const fullStars = Math.round(props.rating ?? 0) || 0;
  const positions = Array.from({ length: nbrOfStars }, (_, index) => index + 1);
  const starStyle = [{ width: starSize, height: starSize }, props.starStyle];
  const drawStar = (position: number) =>
    position <= fullStars ? (
      <RatingIcon key={position} fill={fullStarColor} style={starStyle} />
    ) : (
      <EmptyStarIcon key={position} fill={emptyStarColor} style={starStyle} />
    );

  // Without a use for presses, the stars are one image with one label. Otherwise each star is a
  // button, and only the one at the rounded rating is passed as toggled; a rating of 0 toggles
  // none.
  if (props.disabled || !onPress) {
    return (
      <View role="img" aria-label={props.label ?? `${fullStars}/${nbrOfStars}`} style={[styles.row, props.style]}>
        {positions.map(drawStar)}
      </View>
    );
  }
  return (
    <View style={[styles.row, props.style]}>
      {positions.map((position) => (
        <Touchable
          key={position}
          aria-label={`${position}/${nbrOfStars}`}
          {...toggleState(position === fullStars)}
          onPress={() => onPress(position)}
        >
          {drawStar(position)}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 1 } });
