/*
 * Shows labelled entries in a `ChooserFrame` and marks the one whose key equals `activeValue`. The
 * frame searches the labels and closes the card; after that, `onChoose` receives the whole entry,
 * not just its key.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { PortalProps } from '#/models/portals/portalProps';
import { RippleTouchable } from '../buttons/RippleTouchable';
import { toggleState } from '../buttons/toggleState';
import { Text } from '../text/Text';
import { bodyText } from '../theme/palette';
import { useDesign } from '../theme/useDesign';
import { ChooserFrame } from './ChooserFrame';

/** Lets the learner pick one entry of a list, however long. */
export function ElementChooserModal({ data, activeValue, onChoose, onClose }: PortalProps['element-chooser']) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  // A press on the active entry chooses it again and does not clear it, unlike in the category
  // chooser. If no key matches `activeValue`, no label is coloured.
  return (
    <ChooserFrame
      label={t('global-user:accessibilityLabel.chooseFromList')}
      entries={data}
      keyOf={(entry) => entry.key}
      nameOf={(entry) => entry.label}
      maxWidth={600}
      onClose={onClose}
      renderRow={(entry, _index, close) => (
        <RippleTouchable
          useForeground
          {...toggleState(entry.key === activeValue)}
          onPress={() => close(() => onChoose(entry))}
          style={styles.row}
        >
          <Text style={[styles.label, entry.key === activeValue && { color: mainColor }]}>{entry.label}</Text>
        </RippleTouchable>
      )}
    />
  );
}

/**
 * A minimum height lets a long label wrap and its row grow. The negative offset draws the focus
 * outline inside the row, where the list's edge can't cut it off.
 */
const styles = StyleSheet.create({
  row: { width: '100%', minHeight: 42, justifyContent: 'center', outlineOffset: -2 },
  label: { fontSize: 16, letterSpacing: -0.2, paddingVertical: 10, paddingHorizontal: 30, color: bodyText },
});
