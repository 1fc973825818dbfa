import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Placeholder } from '#/views/components/Placeholder';
import type { PageProps } from '../pageProps';
import { NotionNameTitle } from './NotionNameTitle';

/** Stands for a type of page that the app cannot show yet. `onNext` is for a page that has no navigation bar. */
export function PlaceholderContent({ notion, design, feature, onNext }: PageProps<'onNext'> & { feature: string }) {
  const t = useTranslation();
  return (
    <View style={styles.page}>
      <NotionNameTitle notion={notion} design={design} />
      <Placeholder feature={feature} />
      {onNext && (
        <RoundedButton
          text={t('global-user:lesson.chapter.button.continue')}
          look="primary"
          btnStyle={styles.next}
          onPress={() => onNext()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  next: { alignSelf: 'center', minWidth: 180, margin: 16 },
});
