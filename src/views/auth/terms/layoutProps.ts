import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import type { TermsBodyProps } from './body/Cgu';

/** What the terms screen hands to either of its layouts. */
export type TermsLayoutProps = TermsBodyProps & {
  step: number;
  nbrSteps?: number;
  hideTabs?: boolean;
  mainColor: string;
  backgroundImage?: ImageSourcePropType;
  appLogo?: ImageSourcePropType;
  customInnerContainerStyle?: StyleProp<ViewStyle>;
};
