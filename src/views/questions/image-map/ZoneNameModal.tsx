import Check from 'lucide-react-native/icons/check';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { selectOnFocus } from '#/platform/input/selectOnFocus';
import { RoundFloatingButton } from '#/views/components/buttons/RoundFloatingButton';
import { TextInput } from '#/views/components/form/TextInput';
import { lineIcon } from '#/views/components/icons/icon';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { bodyText, darkGrey400, validationGreen500, white } from '#/views/components/theme/palette';

type Props = {
  initialValue: string;
  isValid: boolean;
  /** Called at every key. */
  onType: (value: string) => void;
  onConfirm: (value: string) => void;
  onClose: () => void;
};

const ConfirmIcon = lineIcon(Check, { strokeWidth: 3 });

export function ZoneNameModal({ initialValue, isValid, onType, onConfirm, onClose }: Props) {
  const t = useTranslation();
  const input = useRef<TextInput>(null);
  const [value, setValue] = useState(initialValue);
  const legend = t('global-user:lesson.chapter.quizz.imagemap.freeTextAnswerLegend');
  const fieldName = t('global-user:accessibilityLabel.quizz.answerValue');

  // Only once the modal has noted where the focus came from.
  useEffect(() => {
    const frame = requestAnimationFrame(() => input.current?.focus());
    return () => cancelAnimationFrame(frame);
  }, []);

  const type = (next: string) => {
    setValue(next);
    onType(next);
  };
  const confirm = () => {
    if (value.trim()) onConfirm(value);
  };

  return (
    <SimpleModal label={legend} onClose={onClose} containerStyle={styles.card}>
      <Text style={styles.legend}>{legend}</Text>
      <View style={styles.row}>
        <TextInput
          ref={input}
          aria-label={fieldName}
          accessibilityHint={fieldName}
          value={value}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          allowFontScaling={false}
          {...selectOnFocus}
          onChangeText={type}
          onSubmitEditing={confirm}
          style={styles.input}
        />
        <RoundFloatingButton
          small
          accessibilityLabel={t('global-user:validate')}
          btnColor={white}
          Icon={ConfirmIcon}
          iconSize={24}
          iconColor={isValid ? validationGreen500 : darkGrey400}
          onPress={confirm}
          style={styles.confirm}
        />
      </View>
    </SimpleModal>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: 330, alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  legend: { fontSize: 14, textAlign: 'center', color: bodyText },
  row: { flexDirection: 'row', gap: 12 },
  input: {
    width: 200,
    height: 36,
    paddingHorizontal: 14,
    paddingVertical: 0,
    borderRadius: 18,
    fontSize: 16,
    color: bodyText,
    backgroundColor: colors.calm,
  },
  confirm: { width: 36, height: 36 },
});
