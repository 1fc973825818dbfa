import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { selectTipsFromSearch } from '#/models/tips/editing/editSearch';
import { getTipsListSortByDateAndCompleted } from '#/models/tips/lists/listSelectors';
import { useAppSelector } from '#/store/hooks';
import { UnlessMissing } from '#/views/catalogue/lists/UnlessMissing';
import { Text } from '#/views/components/text/Text';
import { darkGrey300 } from '#/views/components/theme/palette';
import { TipsGrid, TipsListFrame } from './TipsListFrame';

export function TipsSearchResults({ search }: { search: string }) {
  const t = useTranslation();
  const tips = selectTipsFromSearch(useAppSelector(getTipsListSortByDateAndCompleted), search);
  return (
    <TipsListFrame>
      {tips.length > 0 ? (
        <TipsGrid tips={tips} />
      ) : (
        <View style={styles.nothing}>
          <UnlessMissing needs={['tips']}>
            <Text role="status" style={styles.text}>
              {t('global-user:search.noResultsTips')}
            </Text>
          </UnlessMissing>
        </View>
      )}
    </TipsListFrame>
  );
}

const styles = StyleSheet.create({
  nothing: { alignSelf: 'center', width: 300, marginTop: 60 },
  text: { fontSize: 16, textAlign: 'center', color: darkGrey300 },
});
