import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { darkGrey500, kelvoraPink500, lightGrey100 } from '#/views/components/theme/palette';

type Props = { style?: StyleProp<ViewStyle>; borderBottomLeftRadius?: number; borderBottomRightRadius?: number };

/** A boxing ring, whose pale floor takes a dark text. */
export function BattleRingBackground({ style, ...corners }: Props) {
  return (
    <View aria-hidden style={[styles.box, corners, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 160 110" preserveAspectRatio="none">
        <Path d="M0 78 24 62h112l24 16v32H0z" fill={lightGrey100} />
        <Path d="M0 46 24 34h112l24 12M0 62l24-14h112l24 14" fill="none" stroke={kelvoraPink500} strokeWidth={2.5} />
        <Path d="M24 28v35M136 28v35" stroke={darkGrey500} strokeWidth={5} strokeLinecap="round" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
