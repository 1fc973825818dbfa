import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Text } from '#/views/components/text/Text';
import { darkGrey300 } from '#/views/components/theme/palette';
import { UnlessMissing } from '../lists/UnlessMissing';

/** Only once the lessons have come. */
export function NoResults() {
  const t = useTranslation();
  return (
    <UnlessMissing needs={['lessons']}>
      <Text role="status" style={styles.noResults}>
        {t('global-user:search.noResults')}
      </Text>
    </UnlessMissing>
  );
}

const styles = StyleSheet.create({
  noResults: {
    alignSelf: 'center',
    width: 300,
    maxWidth: '100%',
    paddingVertical: 24,
    fontSize: 15,
    textAlign: 'center',
    color: darkGrey300,
  },
});
