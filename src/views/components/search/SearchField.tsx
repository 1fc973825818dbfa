/*
 * Lays a magnifier and a clear button over the two ends of a text field. The text belongs to the
 * caller, and clearing it only calls `onReset`. The button shows only if there is such a handler
 * and the value is not empty.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { IconButton } from '../buttons/IconButton';
import { lineIcon } from '../icons/icon';
import { NavSearchIcon } from '../icons/NavSearchIcon';
import { SEARCH_ICON_COLOR, type SearchProps, SearchTextInput } from './SearchTextInput';

/**
 * Made once at module level, so that the icon keeps its type between renders.
 */
const ClearIcon = lineIcon(CircleX);

/** The flat, smaller search box. */
export function SearchField({ onReset, style, ...field }: SearchProps) {
  // `style` goes to the outer box, while the remaining props reach the text field, whose own look
  // is fixed here.
  const t = useTranslation();
  return (
    <View style={[styles.box, style]}>
      <SearchTextInput {...field} returnKeyType="search" style={styles.field} />
      <NavSearchIcon fill={SEARCH_ICON_COLOR} style={styles.magnifier} />
      {onReset && Boolean(field.value) && (
        <IconButton
          Icon={ClearIcon}
          accessibilityLabel={t('global-user:clear')}
          fill={SEARCH_ICON_COLOR}
          iconStyle={styles.cross}
          style={styles.clear}
          onPress={() => onReset()}
        />
      )}
    </View>
  );
}

/**
 * The padding of 35 clears both icons: the magnifier ends at 8 + 18 = 26, and the clear button is
 * 16 + 2 * 8 = 32 wide. So the text need not move when the button comes or goes.
 */
const styles = StyleSheet.create({
  box: {
    width: '100%',
    height: 36,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#EFEFEF',
    borderRadius: 5,
    backgroundColor: '#F5F5F5',
  },
  field: { paddingHorizontal: 35, borderRadius: 5, fontSize: 14 },
  magnifier: { position: 'absolute', left: 8, width: 18, height: 18 },
  clear: { position: 'absolute', right: 0, padding: 8 },
  cross: { width: 16, height: 16 },
});
