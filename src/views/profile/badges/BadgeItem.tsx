import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { BadgeRule } from '#/models/badges/badgeRule';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useKeptState } from '#/views/components/hooks/useKeptState';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey500, white } from '#/views/components/theme/palette';
import { BadgeDetailModal } from './BadgeDetailModal';
import { BadgeImage } from './BadgeImage';

type Props = { badge: BadgeRule; isActive: boolean; disabled?: boolean; style?: StyleProp<ViewStyle> };

/** A badge's tile, which opens its detail. */
export function BadgeItem({ badge, isActive, disabled, style }: Props) {
  const t = useTranslation();
  const [isOpen, setIsOpen] = useKeptState(`badge ${badge._id}`, false);
  return (
    <>
      <Touchable
        accessibilityLabel={
          isActive ? badge.name : t('global-user:accessibilityLabel.badgeNotWon', { name: badge.name })
        }
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        style={[styles.tile, style]}
      >
        <BadgeImage badge={badge} isActive={isActive} size={116} />
        <Text numberOfLines={1} style={styles.name}>
          {badge.name}
        </Text>
      </Touchable>
      {isOpen && <BadgeDetailModal badge={badge} isActive={isActive} onClose={() => setIsOpen(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  tile: {
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 10,
    borderRadius: 8,
    backgroundColor: white,
    ...elevationStyles.lvl2,
  },
  name: { maxWidth: '100%', fontSize: 15, fontWeight: 'bold', color: darkGrey500 },
});
