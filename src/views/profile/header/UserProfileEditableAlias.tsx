import Check from 'lucide-react-native/icons/check';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { finalize } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import { defaultSuccessToast } from '#/services/toasts/toast';
import { toastFailure } from '#/services/toasts/toastOnFailure';
import { updateUserProfile } from '#/services/user/actions';
import { useAppDispatch } from '#/store/hooks';
import { RoundFloatingButton } from '#/views/components/buttons/RoundFloatingButton';
import { TextInput } from '#/views/components/form/TextInput';
import { useKeptState } from '#/views/components/hooks/useKeptState';
import { lineIcon } from '#/views/components/icons/icon';
import { resetElevationStyle } from '#/views/components/theme/elevation';
import {
  darkGrey300,
  darkGrey400,
  darkGrey500,
  neutral00,
  validationGreen500,
  white,
} from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

const SaveIcon = lineIcon(Check, { strokeWidth: 3 });

/** Takes a new alias. The present one is only its placeholder. */
export function UserProfileEditableAlias({ alias, isDisabled }: { alias: string; isDisabled?: boolean }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const [text, setText] = useKeptState('new alias', '');
  const [isFocused, setIsFocused] = useState(false);
  const isValid = text.length > 1 && text.trim() !== '';

  const save = () => {
    if (!isValid) return;
    dispatch(updateUserProfile({ alias: text.trim() }))
      .pipe(finalize(() => setText('')))
      .subscribe({
        complete: () => defaultSuccessToast({ text: t('global-user:profile.alias.aliasHasBeenUpdated') }),
        error: toastFailure,
      });
  };

  return (
    <View style={styles.row}>
      <TextInput
        aria-label={t('global-user:profile.alias.label')}
        value={text}
        placeholder={alias || t('global-user:profile.alias.placeholder')}
        placeholderTextColor={darkGrey300}
        editable={!isDisabled}
        spellCheck={false}
        autoCorrect={false}
        allowFontScaling={false}
        onChangeText={setText}
        onSubmitEditing={save}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[styles.input, isFocused && { backgroundColor: white, borderColor: mainColor }]}
      />
      <RoundFloatingButton
        small
        accessibilityLabel={t('global-user:validate')}
        disabled={!isValid}
        btnColor={isValid ? white : neutral00}
        Icon={SaveIcon}
        iconColor={isValid ? validationGreen500 : darkGrey400}
        onPress={() => {
          Keyboard.dismiss();
          save();
        }}
        style={!isValid && resetElevationStyle()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  input: {
    width: 200,
    height: 40,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderRadius: 20,
    borderColor: neutral00,
    backgroundColor: neutral00,
    fontSize: 16,
    color: darkGrey500,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
