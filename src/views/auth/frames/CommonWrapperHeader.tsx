import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { isSmallScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { Text } from '#/views/components/text/Text';
import { darkBlue500, kelvoraBlue500, white } from '#/views/components/theme/palette';
import { CircularTabs } from './CircularTabs';

export type CommonWrapperHeaderProps = {
  label?: string;
  hideTabs?: boolean;
  currentStep?: number;
  nbrSteps?: number;
  mainColor?: string;
  /** Draws the header on white rather than as a band of the main colour. */
  switchTabsColor?: boolean;
  textStyle?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
};

export function CommonWrapperHeader(props: CommonWrapperHeaderProps) {
  const { hideTabs, switchTabsColor, mainColor = kelvoraBlue500 } = props;
  const isSmall = useAppSelector(isSmallScreen);
  return (
    <View style={[styles.root, !switchTabsColor && { backgroundColor: mainColor }, props.wrapperStyle]}>
      {!hideTabs && (
        <CircularTabs
          nbrTabs={props.nbrSteps}
          color={mainColor}
          currentTabIdx={props.currentStep}
          switchColors={switchTabsColor}
        />
      )}
      <Text
        role="heading"
        style={[
          styles.label,
          isSmall && styles.smallLabel,
          hideTabs && styles.loneLabel,
          switchTabsColor && styles.darkLabel,
          props.textStyle,
        ]}
      >
        {props.label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { width: '100%', padding: 10 },
  label: {
    marginTop: 20,
    fontSize: 16,
    fontWeight: 'bold',
    textAlign: 'center',
    textTransform: 'uppercase',
    color: white,
  },
  smallLabel: { marginTop: 16, fontSize: 14 },
  loneLabel: { marginTop: 0, padding: 10 },
  darkLabel: { color: darkBlue500 },
});
