/*
 * Lets a manager pick one of the given group options from a list in a modal. The frame handles the
 * entries and the closing, while this component supplies the header, the rows and the names by
 * which entries are told apart. It keeps no selection of its own: the mark follows the isSelected
 * of each option, and a choice is reported to the caller.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { PortalProps } from '#/models/portals/portalProps';
import { RippleTouchable } from '#/views/components/buttons/RippleTouchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { ChooserFrame } from '#/views/components/modals/ChooserFrame';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { CheckIcon } from '../teamIcons';
import { ListTitle } from './ListTitle';

export function ManagerGroupsModal({ data, onChoose, onClose }: PortalProps['manager-groups-modal']) {
  const title = useTranslation()('global-user:team.filterModal.filter');
  const { mainColor } = useDesign();
  // A press hands the choice to the frame's close function as a callback instead of calling
  // onChoose directly, so the frame decides when it runs. The cross in the header uses the frame's
  // own dismissal too, not the onClose prop.
  return (
    <ChooserFrame
      label={title}
      entries={data}
      keyOf={({ key }) => key}
      nameOf={({ label }) => label}
      maxWidth={480}
      onClose={onClose}
      renderHeader={(dismiss) => <ListTitle title={title} onClose={dismiss} />}
      renderRow={(option, _index, close) => (
        <RippleTouchable
          {...toggleState(option.isSelected)}
          onPress={() => close(() => onChoose(option))}
          style={styles.row}
        >
          <Text style={styles.label}>{option.label}</Text>
          {option.isSelected && <CheckIcon fill={mainColor} style={styles.mark} />}
        </RippleTouchable>
      )}
    />
  );
}

/**
 * A minimum height, not a fixed one: labels have no line limit, so a long one wraps and its row
 * grows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 20, outlineOffset: -2 },
  label: { flex: 1, paddingVertical: 10, fontSize: 16, color: bodyText },
  mark: { width: 18, height: 18 },
});
