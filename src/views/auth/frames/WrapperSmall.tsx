import type { ReactNode } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LoginViewsLinearGradientWrapper } from './LoginViewsLinearGradientWrapper';
import { type FooterSwitches, WrapperFooter } from './WrapperFooter';

export type WrapperSmallProps = FooterSwitches & {
  children?: ReactNode;
  logo?: ImageSourcePropType;
  useSmallLogoZone?: boolean;
  HeaderComponent?: ReactNode;
  mainColor?: string;
  onGoBack?: () => void;
  showGoBackBtn?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  innerWrapperStyle?: StyleProp<ViewStyle>;
};

export function WrapperSmall(props: WrapperSmallProps) {
  return (
    <View style={[styles.root, props.wrapperStyle]}>
      <LoginViewsLinearGradientWrapper
        logo={props.logo}
        mainColor={props.mainColor}
        onGoBackPress={props.onGoBack}
        showGoBackBtn={props.showGoBackBtn}
        HeaderComponent={props.HeaderComponent}
        useSmallLogoZone={props.useSmallLogoZone}
      >
        <View style={[styles.content, props.innerWrapperStyle]}>{props.children}</View>
      </LoginViewsLinearGradientWrapper>
      <WrapperFooter
        mainColor={props.mainColor}
        displayCguLink={props.displayCguLink}
        showAppVersion={props.showAppVersion}
        displaySupportEmail={props.displaySupportEmail}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1, width: '100%' },
});
