/*
 * Shows the current group's name as a button that opens a modal with all managed groups. The
 * groups come from the store, the current one from the parent. A press sends the options and the
 * callbacks to the portal, a choice goes up through `onChoose`, and the new name shows once the
 * parent passes the new id down.
 */
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getManagedGroups } from '#/models/manager/selectors';
import { PORTALS } from '#/models/portals/portals';
import type { Id } from '#/models/types';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { useDesign } from '#/views/components/theme/useDesign';

type Props = { selectedGroupId: Id | undefined; onChoose: (groupId: Id) => void };

const SettingsIcon = lineIcon(SlidersHorizontal);

/** For a manager of several groups: the name of the one that shows, and the way to the others. */
export function ManagerGroupsSelector({ selectedGroupId, onChoose }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const groups = Object.values(useAppSelector(getManagedGroups));
  // A group without a title gets an empty label, so `label` is a string in every option.
  const options = groups.map(({ _id, title = '' }) => ({
    key: _id,
    label: title,
    isSelected: _id === selectedGroupId,
  }));
  const selected = options.find(({ isSelected }) => isSelected);
  // Nothing shows while the id is undefined or not among the managed groups, nor when there is
  // just one group and so nothing to switch to. Past this line `selected` is defined.
  if (!selected || options.length < 2) return null;

  const onClose = () => dispatch(hidePortal(PORTALS.MANAGER_GROUPS_MODAL));
  // The choice also closes the modal, so `onClose` is needed both here and for leaving without a
  // choice.
  const choose = ({ key }: { key: Id }) => {
    onChoose(key);
    onClose();
  };

  // The options go out as they are at the press; nothing here sends them again while the modal is
  // open.
  return (
    <Touchable
      accessibilityLabel={`${t('global-user:team.filterModal.filter')}, ${selected.label}`}
      onPress={() => dispatch(showPortal(PORTALS.MANAGER_GROUPS_MODAL, { data: options, onChoose: choose, onClose }))}
      style={styles.row}
    >
      <SettingsIcon fill={mainColor} style={styles.icon} />
      <Text numberOfLines={1} style={[styles.name, { color: mainColor, borderColor: mainColor }]}>
        {selected.label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 10,
    maxWidth: '100%',
    marginTop: 6,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  icon: { width: 25, height: 25 },
  name: {
    flexShrink: 1,
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 16,
    fontWeight: 'bold',
  },
});
