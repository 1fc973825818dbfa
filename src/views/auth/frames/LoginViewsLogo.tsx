import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

type Props = {
  logo?: ImageSourcePropType;
  smallSize?: boolean;
  logoStyle?: StyleProp<ViewStyle>;
  logoImageStyle?: StyleProp<ImageStyle>;
  smallLogo?: StyleProp<ImageStyle>;
  smallLogoWrapper?: StyleProp<ViewStyle>;
};

export function LoginViewsLogo({
  logo,
  smallSize = false,
  logoStyle,
  logoImageStyle,
  smallLogo,
  smallLogoWrapper,
}: Props) {
  return (
    <View aria-hidden style={[styles.zone, logoStyle, smallSize && [styles.smallZone, smallLogoWrapper]]}>
      {!!logo && (
        <Image
          source={logo}
          resizeMode="contain"
          style={[styles.logo, logoImageStyle, smallSize && [styles.smallLogo, smallLogo]]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  zone: { width: '100%', height: 129, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  smallZone: { height: 60 },
  logo: { width: 250, maxWidth: '100%', height: 80 },
  smallLogo: { width: 125, height: 40 },
});
