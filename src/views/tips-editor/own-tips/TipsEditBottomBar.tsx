/*
 * Draws the two actions offered while drafts are being selected, deleting and selecting all, as
 * equal halves of a bar. It keeps no state: the presence of each handler decides both whether its
 * item can be pressed and which colour it has.
 */
import ListChecks from 'lucide-react-native/icons/list-checks';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { Touchable } from '#/views/components/buttons/Touchable';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';

/** Without its handler, an item is off. */
type Props = { design: Design; onDeletePress?: () => void; onSelectAllPress?: () => void };

/**
 * Built once at module level, so the icon keeps the same component identity between renders and is
 * not remounted.
 */
const DeleteIcon = lineIcon(Trash);
const SelectAllIcon = lineIcon(ListChecks);

export function TipsEditBottomBar({ design, onDeletePress, onSelectAllPress }: Props) {
  const t = useTranslation();
  return (
    <View role="toolbar" style={styles.bar}>
      <BarItem design={design} Icon={DeleteIcon} label={t('global-user:delete')} onPress={onDeletePress} />
      <BarItem design={design} Icon={SelectAllIcon} label={t('global-user:selectAll')} onPress={onSelectAllPress} />
    </View>
  );
}

type ItemProps = { design: Design; Icon: IconComponent; label: string; onPress?: () => void };

function BarItem({ design, Icon, label, onPress }: ItemProps) {
  // The colour follows the same test as `disabled` below, so an item cannot look active while it
  // ignores presses. With no drafts chosen, for example, `TipsEditList` passes no delete handler
  // and the bin turns grey.
  const color = onPress ? design.mainColor : '#C8C8C8';
  return (
    <Touchable disabled={!onPress} onPress={onPress} style={styles.item}>
      <Icon fill={color} style={styles.icon} />
      <Text numberOfLines={1} style={[styles.label, { color }]}>
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * `flex: 1` shares the width equally whatever the length of the labels, and each label is cut to
 * one line to stay within the height of 56.
 */
const styles = StyleSheet.create({
  bar: { height: 56, flexDirection: 'row', backgroundColor: white, ...elevationStyles.lvl6 },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 3, outlineOffset: -4 },
  icon: { width: 20, height: 20 },
  label: { fontSize: 12 },
});
