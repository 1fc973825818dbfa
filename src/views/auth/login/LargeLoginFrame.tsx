/*
 * Lays a white login card of full height over a page in the main colour, with an optional picture
 * behind it. The card stacks the logo, the step's content and the footer, and drops the logo while
 * the keyboard is shown.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { alpha } from '#/models/design/colors';
import { useKeyboardShown } from '#/platform/input/useKeyboardShown';
import { white } from '#/views/components/theme/palette';
import { LoginViewsLogo } from '../frames/LoginViewsLogo';
import { type FooterSwitches, WrapperFooter } from '../frames/WrapperFooter';
import { StepColumn } from '../steps/stepParts';

type Props = FooterSwitches & {
  logo?: ImageSourcePropType;
  bgImage?: ImageSourcePropType;
  mainColor: string;
  children: ReactNode;
};

export function LargeLoginFrame(props: Props) {
  return (
    <View style={[styles.root, { backgroundColor: props.mainColor }]}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        {!!props.bgImage && <Image source={props.bgImage} contentFit="cover" style={styles.root} />}
      </View>
      <LargeLoginCard {...props} />
    </View>
  );
}

/**
 * The keyboard hook sits here and not in the frame, so a change of the keyboard does not render
 * the background again. `footer` gathers the remaining switches for `WrapperFooter`.
 */
function LargeLoginCard({ logo, bgImage, mainColor, children, ...footer }: Props) {
  const isKeyboardShown = useKeyboardShown();
  return (
    <View style={[styles.card, { boxShadow: `0 3px 12px ${alpha(mainColor, 0.4)}` }]}>
      <StepColumn style={isKeyboardShown && styles.fromTop}>
        {!isKeyboardShown && <LoginViewsLogo logo={logo} />}
        {children}
      </StepColumn>
      <WrapperFooter {...footer} mainColor={mainColor} backgroundImage={bgImage} />
    </View>
  );
}

/**
 * The card takes 30% of the width but never less than 320: a window of 1200 gives 360, one of 1000
 * would give 300 and so gets 320.
 */
const styles = StyleSheet.create({
  root: { flex: 1 },
  card: { width: '30%', minWidth: 320, height: '100%', backgroundColor: white },
  fromTop: { flexGrow: 1 },
});
