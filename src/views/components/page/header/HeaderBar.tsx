/*
 * Builds a header with a menu or back button at the left and an optional title. The design in the
 * store gives one colour for the ground and one for what stands on it, and `invertedColors` swaps
 * the two.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getDesign } from '#/models/design/selectors';
import { useAppSelector } from '#/store/hooks';
import { BackButton } from './BackButton';
import { HeaderContainer } from './HeaderContainer';
import { HeaderSpacer, HeaderTitle, sideButtonStyle } from './headerParts';
import { MenuButton } from './MenuButton';

type Props = {
  title?: string;
  /** In place of the back button: see `useShowMenuButton`. */
  showMenuButton?: boolean;
  /**
   * Reaches the back button only; with `showMenuButton` it has no effect.
   */
  onBackPress?: () => void;
  invertedColors?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

export function HeaderBar({ title, showMenuButton, onBackPress, invertedColors, style, titleStyle }: Props) {
  const design = useAppSelector(getDesign);
  const color = invertedColors ? design.mainColorText : design.mainColor;
  const backgroundColor = invertedColors ? design.mainColor : design.mainColorText;

  // `style` and `titleStyle` follow the computed colours and can replace them.
  return (
    <HeaderContainer style={[styles.bar, { backgroundColor }, style]}>
      {showMenuButton ? (
        <MenuButton design={design} invertedColors={invertedColors} style={sideButtonStyle} />
      ) : (
        <BackButton color={color} onPress={onBackPress} />
      )}
      {!!title && (
        <>
          <HeaderTitle title={title} style={[{ color }, titleStyle]} />
          <HeaderSpacer />
        </>
      )}
    </HeaderContainer>
  );
}

/**
 * Without a title the button is the only child: `space-between` leaves it at the left, where the
 * container's `space-around` would centre it.
 */
const styles = StyleSheet.create({ bar: { justifyContent: 'space-between' } });
