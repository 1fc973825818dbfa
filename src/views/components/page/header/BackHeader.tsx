/*
 * Puts a back button at the left of a header, with a title in the middle if there is one.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getDesign } from '#/models/design/selectors';
import { useAppSelector } from '#/store/hooks';
import { BackButton } from './BackButton';
import { HeaderContainer } from './HeaderContainer';
import { HeaderTitle } from './headerParts';

type Props = { title?: string; onBackPress?: () => void; invertedColors?: boolean; style?: StyleProp<ViewStyle> };

export function BackHeader({ title, onBackPress, invertedColors, style }: Props) {
  const { mainColor, mainColorText } = useAppSelector(getDesign);
  // Inverted, the ground is the main colour, and arrow and title take its text colour. Otherwise
  // ground and arrow swap, but the title keeps the default colour of `HeaderTitle`.
  return (
    <HeaderContainer style={[{ backgroundColor: invertedColors ? mainColor : mainColorText }, style]}>
      <BackButton color={invertedColors ? mainColorText : mainColor} onPress={onBackPress} style={styles.button} />
      {!!title && <HeaderTitle title={title} style={[styles.title, invertedColors && { color: mainColorText }]} />}
    </HeaderContainer>
  );
}

/**
 * The button lies outside the row's flow. The title's margin of 50 on both sides matches the
 * button's width, which keeps it centred and clear of the arrow.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', top: 0, left: 0 },
  title: { marginHorizontal: 50 },
});
