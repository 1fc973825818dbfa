/*
 * Shows a modal card with date wheels and keeps the turned date to itself until it is confirmed.
 * Each turn passes through `clampDate` into the state and from there back to the wheels. The
 * cancel button, the backdrop and the modal's back action all call `onCancel` without a date.
 * Closing is left to the caller, who has to unmount it.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { capitalizeFirstLetter } from '#/models/helpers/capitalizeFirstLetter';
import { RoundedButton } from '../../buttons/RoundedButton';
import { ModalWindow } from '../../modals/ModalWindow';
import { Text } from '../../text/Text';
import { darkGrey500, scrim, white } from '../../theme/palette';
import { DateWheels } from './DateWheels';
import { clampDate, type DatePickerProps } from './datePickerProps';

/** Wheels that choose a day. It covers the screen for as long as it is mounted, wherever that is. */
export function DatePickerModal({ label, onConfirm, onCancel, ...wheels }: DatePickerProps) {
  const t = useTranslation();
  // Only the first value counts, so a new `date` prop does not move wheels that are already shown.
  const [date, setDate] = useState(clampDate(wheels.date, wheels));
  const title = capitalizeFirstLetter(label || t('global-user:fields.placeholders.date'));

  // The backdrop is a sibling of the card, not its parent, so a press inside the card does not
  // dismiss. It comes later in the layer and would cover the card but for the card's `zIndex`.
  // `date` follows the spread so that the turned date replaces the one still held in `wheels`.
  return (
    <ModalWindow label={title} animationType="fade" onBack={onCancel}>
      <View style={styles.layer}>
        <ScrollView style={styles.card} contentContainerStyle={styles.content}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <DateWheels {...wheels} date={date} onChange={(turned) => setDate(clampDate(turned, wheels))} />
          <View style={styles.buttons}>
            <RoundedButton
              look="quiet"
              size="medium"
              text={t('global-user:cancel')}
              onPress={onCancel}
              btnStyle={styles.button}
            />
            <RoundedButton
              look="primary"
              size="medium"
              text={t('global-user:confirm')}
              onPress={() => onConfirm(date)}
              btnStyle={styles.button}
            />
          </View>
        </ScrollView>
        <Pressable
          role="button"
          aria-label={t('global-user:accessibilityLabel.dismiss')}
          onPress={onCancel}
          style={StyleSheet.absoluteFill}
        />
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 12, backgroundColor: scrim },
  card: { zIndex: 1, flexGrow: 0, width: '100%', maxWidth: 360, borderRadius: 12, backgroundColor: white },
  content: { gap: 12, padding: 16 },
  title: { fontSize: 17, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
