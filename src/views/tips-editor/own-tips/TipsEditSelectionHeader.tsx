/*
 * Replaces the normal header during selection with a close button and a count of the selected
 * items. Closing is left to the caller, which ends the mode and clears the choice.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { IconButton } from '#/views/components/buttons/IconButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { Text } from '#/views/components/text/Text';
import { black, bodyText } from '#/views/components/theme/palette';

type Props = { selectedItems?: ReadonlySet<string>; onClosePress: () => void };

export function TipsEditSelectionHeader({ selectedItems, onClosePress }: Props) {
  const t = useTranslation();
  // A missing set counts as 0. The singular text covers both 0 and 1, and the plural starts at 2.
  const count = selectedItems?.size ?? 0;
  return (
    <HeaderContainer style={styles.bar}>
      <IconButton
        Icon={CloseIcon}
        accessibilityLabel={t('global-user:close')}
        fill={black}
        hitSlop={10}
        onPress={onClosePress}
        iconStyle={styles.cross}
        style={styles.close}
      />
      <Text role="status" style={styles.text}>
        {`${count} ${t(count < 2 ? 'global-user:selectedElement' : 'global-user:selectedElements')}`}
      </Text>
    </HeaderContainer>
  );
}

/**
 * The cross is 16 inside a button of 28, and the `hitSlop` of 10 on each side widens the touch
 * area to 48.
 */
const styles = StyleSheet.create({
  bar: { justifyContent: 'flex-start', gap: 16, paddingHorizontal: 10 },
  close: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 16, height: 16 },
  text: { fontSize: 17, color: bodyText },
});
