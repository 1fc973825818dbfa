/*
 * Lays a magnifier over the start of a text field and, over its end, a loading indicator, a clear
 * button or both. The text and the loading state belong to the caller. The field gives up room at
 * its end only while something stands there.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { IconButton } from '../buttons/IconButton';
import { CloseIcon } from '../icons/CloseIcon';
import { NavSearchIcon } from '../icons/NavSearchIcon';
import { hairline } from '../theme/palette';
import { SEARCH_ICON_COLOR, type SearchProps, SearchTextInput } from './SearchTextInput';

/**
 * `loaderColor` affects only the indicator, so it has no effect without `isLoading`.
 */
type Props = SearchProps & { isLoading?: boolean; loaderColor?: string };

/** The rounded search box. */
export function SearchInput({ onReset, isLoading, loaderColor, style, ...field }: Props) {
  // The field's hint is its placeholder; a missing or empty one falls back to the general search
  // text.
  const t = useTranslation();
  // Needs both a handler and some text. While loading, the clear button stays in place over the
  // indicator with a transparent cross, so a press there still resets the search.
  const canReset = onReset && Boolean(field.value);
  return (
    <View style={[styles.box, style]}>
      <SearchTextInput
        {...field}
        accessibilityLabel={t('global-user:accessibilityLabel.textInputField')}
        accessibilityHint={field.placeholder || t('global-user:search.search')}
        style={[styles.field, (canReset || isLoading) && styles.shortened]}
      />
      <NavSearchIcon fill={SEARCH_ICON_COLOR} style={styles.magnifier} />
      {isLoading && <ActivityIndicator aria-label={t('global-user:loading')} color={loaderColor} style={styles.end} />}
      {canReset && (
        <IconButton
          Icon={CloseIcon}
          accessibilityLabel={t('global-user:clear')}
          fill={isLoading ? 'transparent' : SEARCH_ICON_COLOR}
          iconStyle={styles.cross}
          style={styles.end}
          onPress={() => onReset()}
        />
      )}
    </View>
  );
}

/**
 * `end` serves the indicator and the clear button alike, which makes them overlap exactly. It
 * reaches 8 + 31 = 39 from the right, within the shortened field's padding of 44; the magnifier
 * ends at 14 + 20 = 34, within the 45 on the left.
 */
const styles = StyleSheet.create({
  box: { width: '100%', height: 44, justifyContent: 'center', borderRadius: 22, backgroundColor: hairline },
  field: { paddingLeft: 45, paddingRight: 20, borderRadius: 22, fontSize: 16, letterSpacing: -0.15 },
  shortened: { paddingRight: 44 },
  magnifier: { position: 'absolute', left: 14, width: 20, height: 20 },
  end: { position: 'absolute', right: 8, width: 31, height: 31, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 15, height: 15 },
});
