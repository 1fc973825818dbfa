import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { Touchable } from '#/views/components/buttons/Touchable';
import type { IconComponent } from '#/views/components/icons/icon';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { ACCESSIBILITY_VALID_HEIGHT, focusRingApart } from '#/views/components/theme/accessibility';
import { bodyText, white, wrongColor } from '#/views/components/theme/palette';
import { SwordsIcon } from '../battleIcons';

type Props = {
  label: string;
  Icon?: IconComponent;
  iconStyle?: StyleProp<ViewStyle>;
  design: Design;
  onPress: () => void;
};

export function BattleButton({ label, Icon, iconStyle, design, onPress }: Props) {
  return (
    <Touchable onPress={onPress} style={[styles.pill, styles.choice]}>
      <Text style={[styles.label, { color: design.mainColor }]}>{label}</Text>
      {Icon && <Icon fill={design.mainColor} style={[styles.icon, iconStyle]} />}
    </Touchable>
  );
}

export function BattleInProgressButton(props: { nbrOfBattlesInProgress: number; onPress: () => void }) {
  const t = useTranslation();
  const backgroundColor = useLegibleGround(wrongColor);
  return (
    <Touchable onPress={props.onPress} style={[styles.pill, styles.battles]}>
      <View style={[styles.disc, { backgroundColor }]}>
        <Text style={styles.count}>{props.nbrOfBattlesInProgress}</Text>
      </View>
      <Text style={styles.battlesLabel}>{t('global-user:lesson.battle.battleInProgress')}</Text>
      <SwordsIcon fill={wrongColor} style={styles.smallIcon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 30,
    backgroundColor: white,
    ...focusRingApart,
  },
  choice: {
    minWidth: 240,
    height: 56,
    justifyContent: 'space-between',
    marginTop: 14,
    paddingLeft: 24,
    paddingRight: 8,
  },
  label: { fontSize: 20 },
  icon: { width: 44, height: 44 },
  battles: { maxWidth: 320, height: ACCESSIBILITY_VALID_HEIGHT, marginBottom: 24, paddingHorizontal: 16 },
  disc: { minWidth: 24, height: 24, justifyContent: 'center', borderRadius: 12 },
  count: { fontSize: 13, fontWeight: 'bold', textAlign: 'center', color: white },
  battlesLabel: { flexShrink: 1, fontSize: 16, color: bodyText },
  smallIcon: { width: 15, height: 15 },
});
