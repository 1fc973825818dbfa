/*
 * Shows the logo whose address the store holds, scaled to fit without cropping.
 */
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { getLogo } from '#/models/design/selectors';
import { useAppSelector } from '#/store/hooks';
import { CachedImage } from '#/views/components/images/CachedImage';

/** The organisation's logo, fitted into the box around it. */
export function AppLogo({ style }: { style?: StyleProp<ImageStyle> }) {
  const uri = useAppSelector(getLogo);
  // Without an address it draws nothing. `style` stands last and can override the full size.
  return uri ? <CachedImage url={uri} resizeMode="contain" style={[styles.logo, style]} /> : null;
}

const styles = StyleSheet.create({ logo: { width: '100%', height: '100%' } });
