/*
 * Gives the message for a track with no lessons to list: one wording while a search is on, another
 * otherwise. The status role lets a screen reader announce it without moving the focus.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Text } from '#/views/components/text/Text';
import { UnlessMissing } from '../../lists/UnlessMissing';

export function EmptyTrack({ isSearching, color }: { isSearching?: boolean; color: string }) {
  const t = useTranslation();
  return (
    <UnlessMissing needs={['lessons']}>
      <Text role="status" style={[styles.text, { color }]}>
        {t(isSearching ? 'global-user:search.noResults' : 'global-user:lesson.finish.groupFinish')}
      </Text>
    </UnlessMissing>
  );
}

const styles = StyleSheet.create({
  text: { alignSelf: 'center', width: 300, paddingVertical: 30, fontSize: 15, textAlign: 'center' },
});
