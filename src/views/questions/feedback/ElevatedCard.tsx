/*
 * A white, rounded, full-width box with an optional shadow.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getElevationStyle } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';

type Props = { elevation?: number; style?: StyleProp<ViewStyle>; children?: ReactNode };

export function ElevatedCard({ elevation = 0, style, children }: Props) {
  // The caller's style comes last so that it can replace the defaults: SkipNotice turns the radius
  // of 5 into 10 this way.
  return <View style={[styles.card, getElevationStyle(elevation), style]}>{children}</View>;
}

const styles = StyleSheet.create({ card: { width: '100%', padding: 16, borderRadius: 5, backgroundColor: white } });
