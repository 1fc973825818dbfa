/*
 * Tells the reader in a picture and two translated texts that a profile is closed to them. It
 * serves the page layouts and the list frame alike, and a caller's style wins over its own
 * centring and padding.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { ErrorContent } from '#/views/components/messages/ErrorContent';
import { NoAccessIllustration } from './illustrations';

export function UserProfileNoAccess({ style }: { style?: StyleProp<ViewStyle> }) {
  const t = useTranslation();
  return (
    <View style={[styles.centre, style]}>
      <ErrorContent
        title={t('global-user:userProfile.noAccess.title')}
        text={t('global-user:userProfile.noAccess.text')}
        Illustration={NoAccessIllustration}
        imageStyle={styles.picture}
      />
    </View>
  );
}

/**
 * The picture has the sides of the drawing's viewBox, 264 by 245, so one drawing unit is one
 * layout unit.
 */
const styles = StyleSheet.create({
  centre: { justifyContent: 'center', padding: 24 },
  picture: { width: 264, height: 245 },
});
