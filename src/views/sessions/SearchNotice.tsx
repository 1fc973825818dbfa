/*
 * Draws the state of a search as one row: a message with a retry button once it has failed, a
 * spinner with a short text until then. It keeps no state of its own. The flag and the retry
 * callback come in with the search, so a press on retry goes straight back to whoever runs it.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { FlowSpinner } from '#/views/components/loaders/spinners';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import type { Search } from './useSearch';

/** One row, as high as a header. */
export function SearchNotice({ hasFailed, retry, design }: Search & { design: Design }) {
  const t = useTranslation();
  // The alert role makes a screen reader speak at once, while the status role lets it finish its
  // sentence first.
  return hasFailed ? (
    <LiveRegion role="alert" style={styles.row}>
      <Text numberOfLines={3} style={[styles.text, styles.small]}>
        {t('global-user:live.connectionError')}
      </Text>
      <RoundedButton
        look="primary"
        size="small"
        text={t('global-user:retry')}
        textStyle={styles.label}
        onPress={retry}
      />
    </LiveRegion>
  ) : (
    <LiveRegion role="status" style={styles.row}>
      <FlowSpinner size={20} color={design.mainColor} />
      <Text numberOfLines={2} style={styles.text}>
        {t('global-user:live.searching')}
      </Text>
    </LiveRegion>
  );
}

/**
 * The text may shrink, so a long translation wraps before it pushes the button or the spinner out.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10, marginRight: 12 },
  text: { flexShrink: 1, fontSize: 14, color: bodyText },
  small: { fontSize: 12, lineHeight: 15 },
  label: { fontSize: 13 },
});
