import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { LessonPreviewImage } from '#/views/components/images/LessonPreviewImage';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { NotionNameTitle } from '../../frame/NotionNameTitle';
import type { PageProps } from '../../pageProps';

type Props = PageProps<'lesson'> & {
  /** Given while the window is still to be opened. */
  onOpen?: () => void;
};

export function WebContentOpenedElsewhere({ notion, design, lesson, onOpen }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.page}>
      <NotionNameTitle notion={notion} design={design} />
      <View style={styles.body}>
        <LessonPreviewImage lesson={lesson} style={styles.picture} />
        {onOpen ? (
          <RoundedButton
            look="primary"
            text={t('global-user:accessibilityLabel.media.openInBrowser')}
            onPress={onOpen}
          />
        ) : (
          <Text style={styles.text}>{t('global-user:linkInpopUp')}</Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 15 },
  picture: { flexGrow: 0, flexShrink: 1, width: 360, maxWidth: '100%', height: 360 },
  text: { fontSize: 14, textAlign: 'center', color: bodyText },
});
