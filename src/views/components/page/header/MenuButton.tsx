/*
 * Shows the menu icon with a count at its corner, the sum of two counts from the store. A press
 * first hides the search, then toggles the drawer. The design arrives as a prop, so the button
 * shares the colours of the header around it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { countBadgesToSee, countUncompletedBattles } from '#/models/menu/waitingCounts';
import { toggleDrawer } from '#/navigation/navigationService';
import { hideSearch } from '#/services/app-context/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { AccessibleTouchable } from '#/views/components/buttons/AccessibleTouchable';
import { CountBadge } from '#/views/components/page/CountBadge';
import { alertColor, white } from '../../theme/palette';
import { MenuIcon } from './MenuIcon';

type Props = {
  design: Design;
  style?: StyleProp<ViewStyle>;
  pastilleStyle?: StyleProp<ViewStyle>;
  invertedColors?: boolean;
};

/** Opens the side menu, and counts what waits for the learner there. */
export function MenuButton({ design, style, pastilleStyle, invertedColors }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // Selecting the sum yields a plain number, so a change that leaves it equal causes no new
  // render: 2 and 3 becoming 1 and 4 is still 5.
  const waiting = useAppSelector((state) => countBadgesToSee(state) + countUncompletedBattles(state));
  const label = t('global-user:showMore');

  const open = () => {
    dispatch(hideSearch());
    toggleDrawer();
  };

  // The inner view is just as large as the icon, so the badge is placed from the icon's corner and
  // not from that of the touch area. At 0 there is no badge.
  return (
    <AccessibleTouchable
      accessibilityLabel={label}
      accessibilityHint={label}
      onPress={open}
      customWrapperStyle={[styles.button, style]}
    >
      <View style={styles.icon}>
        <MenuIcon fill={invertedColors ? design.mainColorText : design.mainColor} style={styles.icon} />
        {waiting > 0 && (
          <CountBadge number={waiting} color={alertColor} textColor={white} style={[styles.count, pastilleStyle]} />
        )}
      </View>
    </AccessibleTouchable>
  );
}

/**
 * `count` overrides the disc of `CountBadge`: a circle of 18 with a radius of 9, which widens into
 * a pill when the digits and 6 of padding need more.
 */
const styles = StyleSheet.create({
  button: { justifyContent: 'center' },
  icon: { width: 22, height: 22 },
  count: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 'auto',
    minWidth: 18,
    height: 18,
    paddingHorizontal: 3,
    borderRadius: 9,
  },
});
