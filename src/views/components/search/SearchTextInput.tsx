/*
 * Wraps the app's `TextInput` as a search field, with a fixed keyboard, colours and font scaling.
 * No state is kept here: the text comes in through the props, and changes and submits go straight
 * out to the caller's callbacks.
 */
import type { Ref } from 'react';
import { type StyleProp, StyleSheet, type TextInputProps, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { TextInput } from '../form/TextInput';
import { bodyText } from '../theme/palette';

export type SearchProps = Pick<TextInputProps, 'value' | 'placeholder' | 'autoFocus' | 'onFocus' | 'onBlur'> & {
  ref?: Ref<TextInput>;
  /**
   * Gets the new text itself, not an event, because it is passed on as `onChangeText`.
   */
  onChange?: (text: string) => void;
  onSubmit?: TextInputProps['onSubmitEditing'];
  /** With it, a button empties the field. */
  onReset?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const SEARCH_ICON_COLOR = '#AEAEAE';

type Props = Omit<SearchProps, 'onReset' | 'style'> &
  Pick<TextInputProps, 'style' | 'returnKeyType' | 'accessibilityLabel' | 'accessibilityHint'>;

/** The bare field within `SearchInput` and `SearchField`. */
export function SearchTextInput({ onChange, onSubmit, style, ...props }: Props) {
  const t = useTranslation();
  // The caller's props are spread first, so the settings after them win. An empty `placeholder`
  // falls back to the translated one too, because of `||`.
  return (
    <TextInput
      {...props}
      placeholder={props.placeholder || t('global-user:search.search')}
      placeholderTextColor="#707070"
      onChangeText={onChange}
      onSubmitEditing={onSubmit}
      allowFontScaling={false}
      autoCorrect={false}
      keyboardType="web-search"
      underlineColorAndroid="transparent"
      style={[styles.field, style]}
    />
  );
}

const styles = StyleSheet.create({ field: { width: '100%', height: '100%', paddingVertical: 0, color: bodyText } });
