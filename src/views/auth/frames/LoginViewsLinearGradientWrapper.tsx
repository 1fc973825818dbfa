import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { isSmallScreen } from '#/models/app-context/screenSelectors';
import { useKeyboardShown } from '#/platform/input/useKeyboardShown';
import { useAppSelector } from '#/store/hooks';
import { white } from '#/views/components/theme/palette';
import { FrameBackButton } from './FrameBackButton';
import { LoginViewsLogo } from './LoginViewsLogo';

type Props = {
  children?: ReactNode;
  logo?: ImageSourcePropType;
  logoStyle?: StyleProp<ViewStyle>;
  logoImageStyle?: StyleProp<ImageStyle>;
  useSmallLogoZone?: boolean;
  /** Stands in the place of the logo. */
  HeaderComponent?: ReactNode;
  mainColor?: string;
  onGoBackPress?: () => void;
  showGoBackBtn?: boolean;
  childrenWrapperStyle?: StyleProp<ViewStyle>;
};

/** A white panel that rises over the main colour, below a logo or a header. */
export function LoginViewsLinearGradientWrapper(props: Props) {
  const { logo, mainColor, onGoBackPress, showGoBackBtn = true } = props;
  const isKeyboardShown = useKeyboardShown();
  const isSmall = useAppSelector(isSmallScreen);
  const smallSize = props.useSmallLogoZone || (isKeyboardShown && isSmall);
  return (
    <View style={[styles.root, { backgroundColor: mainColor }]}>
      {props.HeaderComponent ??
        (!!logo && (
          <LoginViewsLogo
            logo={logo}
            logoStyle={props.logoStyle}
            logoImageStyle={props.logoImageStyle}
            smallSize={smallSize}
          />
        ))}
      <LinearGradient colors={['rgba(255, 255, 255, 1)', 'rgba(255, 255, 255, 0.5)']} style={styles.panel}>
        <View style={[styles.root, props.childrenWrapperStyle]}>{props.children}</View>
      </LinearGradient>
      {showGoBackBtn && onGoBackPress && (
        <FrameBackButton
          onPress={onGoBackPress}
          color={mainColor}
          backgroundColor={white}
          // White on white, it would melt into the panel.
          inset={smallSize ? 10 : 26}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flexGrow: 1, flexShrink: 1, width: '100%' },
  panel: { flexGrow: 1, flexShrink: 1, borderTopLeftRadius: 25, borderTopRightRadius: 25 },
});
