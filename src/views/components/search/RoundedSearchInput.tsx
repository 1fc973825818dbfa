/*
 * Combines a text field with a clear and a submit button laid over its right end. The caller holds
 * the text: its length decides whether the clear button shows, whether submitting is enabled and
 * how much room the field leaves for the buttons. The only state kept here is whether the pointer
 * is over the box.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { Touchable } from '../buttons/Touchable';
import { CloseIcon } from '../icons/CloseIcon';
import { NavSearchIcon } from '../icons/NavSearchIcon';
import { labelText } from '../theme/palette';
import { type SearchProps, SearchTextInput } from './SearchTextInput';

/**
 * Here `onSubmit` takes no argument. It is passed to the text field and is also the press handler
 * of the button.
 */
type Props = Omit<SearchProps, 'onSubmit'> & { design: Design; hideSubmitButton?: boolean; onSubmit?: () => void };

/**
 * Counts characters as typed, spaces included. In this component it governs only the button, its
 * colours and its disabled state.
 */
const MIN_LENGTH = 3;

/** The search field of desktop headers. */
export function RoundedSearchInput({ design, hideSubmitButton, onReset, style, ...field }: Props) {
  const t = useTranslation();
  // Deepens the inner shadow while the pointer is over the box; focus plays no part.
  const [isActive, setIsActive] = useState(false);
  // A missing value counts as empty: no clear button, and a disabled submit button.
  const length = field.value?.length ?? 0;
  const canSubmit = length >= MIN_LENGTH;
  // Names both the field and the submit button, which has no text of its own.
  const label = t('global-user:search.search');

  return (
    <View
      onPointerEnter={() => setIsActive(true)}
      onPointerLeave={() => setIsActive(false)}
      style={[styles.box, isActive && styles.active, style]}
    >
      <SearchTextInput {...field} accessibilityLabel={label} style={[styles.field, length > 0 && styles.filled]} />
      <View style={styles.buttons}>
        {onReset && length > 0 && (
          <Touchable aria-label={t('global-user:clear')} onPress={onReset} style={styles.button}>
            <CloseIcon fill="#80868b" style={styles.cross} />
          </Touchable>
        )}
        {!hideSubmitButton && (
          <Touchable
            aria-label={label}
            disabled={!canSubmit}
            onPress={field.onSubmit}
            style={[styles.button, { backgroundColor: canSubmit ? design.mainColor : 'rgba(202, 211, 217, 0.9)' }]}
          >
            <NavSearchIcon fill={canSubmit ? design.mainColorText : BACKGROUND} style={styles.magnifier} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * Also the colour of the magnifier while submitting is disabled. The component reads it only when
 * it renders, by which time the module has loaded, so it may stand below.
 */
const BACKGROUND = '#F0F5FB';

/**
 * The paddings follow from the buttons: one takes 5 + 30 = 35 and gets 40, two take 65 and get 70.
 * Change them together, or long text runs under the buttons.
 */
const styles = StyleSheet.create({
  box: {
    width: 280,
    height: 40,
    borderRadius: 20,
    backgroundColor: BACKGROUND,
    boxShadow: 'inset 0px 1px 2.5px 0px rgba(148, 163, 172, 0.4)',
  },
  active: { boxShadow: 'inset 0px 1px 5px 0px rgba(148, 163, 172, 0.7)' },
  field: { paddingLeft: 16, paddingRight: 40, borderRadius: 20, fontSize: 16, color: labelText },
  filled: { paddingRight: 70 },
  buttons: { position: 'absolute', top: 5, right: 5, flexDirection: 'row' },
  button: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
  cross: { width: 15, height: 15 },
  magnifier: { width: 16, height: 16 },
});
