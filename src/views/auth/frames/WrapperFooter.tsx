import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getAppParamsAppVersion } from '#/models/launch/selectors';
import { useKeyboardShown } from '#/platform/input/useKeyboardShown';
import { useAppSelector } from '#/store/hooks';
import { Text } from '#/views/components/text/Text';
import { black } from '#/views/components/theme/palette';
import { CguDisplay } from './CguDisplay';
import { SupportMailLink } from './SupportMailLink';

export type FooterSwitches = {
  showAppVersion?: boolean;
  displayCguLink?: boolean;
  /** Takes the place of the other two. */
  displaySupportEmail?: boolean;
};

type Props = FooterSwitches & {
  mainColor?: string;
  backgroundImage?: ImageSourcePropType;
  containerStyle?: StyleProp<ViewStyle>;
};

export function WrapperFooter({
  showAppVersion,
  displayCguLink,
  displaySupportEmail,
  mainColor,
  backgroundImage,
  containerStyle,
}: Props) {
  const isKeyboardShown = useKeyboardShown();
  const appVersion = useAppSelector(getAppParamsAppVersion);

  if (isKeyboardShown) return null;
  if (displaySupportEmail) return <SupportMailLink />;
  if (!displayCguLink && !showAppVersion) return null;
  return (
    <View style={[styles.row, { justifyContent: displayCguLink ? 'space-between' : 'center' }, containerStyle]}>
      {displayCguLink && <CguDisplay backgroundImage={backgroundImage} mainColor={mainColor} />}
      {showAppVersion && <Text style={styles.version}>V.{appVersion}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, bottom: 0, flexDirection: 'row', alignItems: 'center', padding: 10 },
  version: { fontSize: 12, color: black },
});
