/*
 * Gives headers a common row of full width and one height, white unless `style` brings another
 * colour.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { headerHeight } from '#/models/app-context/screenClasses';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '../../theme/palette';

type Props = { noElevation?: boolean; style?: StyleProp<ViewStyle>; children?: ReactNode };

/**
 * `noElevation` drops the shadow style alone; the row's own `zIndex` of 6 still keeps it above
 * siblings with a lower one.
 */
export function HeaderContainer({ noElevation, style, children }: Props) {
  return <View style={[styles.row, !noElevation && elevationStyles.lvl6, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: headerHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    backgroundColor: white,
    zIndex: 6,
  },
});
