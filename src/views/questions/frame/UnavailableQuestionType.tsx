import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { getCurrentAppVersion, getStoreUrl, type StorePlatform } from '#/models/launch/appInfo';
import { openUrl } from '#/services/links/openUrl';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { Text } from '#/views/components/text/Text';
import { kelvoraYellow500, white } from '#/views/components/theme/palette';

const WarningIcon = lineIcon(TriangleAlert);

/** Asks for an update, in place of a question that this version doesn't know. A browser has nothing to update. */
export function UnavailableQuestionType({ design }: { design: Design }) {
  if (Platform.OS !== 'android' && Platform.OS !== 'ios') return null;
  return <UpdateNotice design={design} platform={Platform.OS} />;
}

function UpdateNotice({ design, platform }: { design: Design; platform: StorePlatform }) {
  const t = useTranslation();
  const appVersion = useAppSelector(getCurrentAppVersion);
  const storeUrl = useAppSelector((state) => getStoreUrl(state, platform));
  const title = t('global-user:lesson.chapter.quizz.unavailableQuestionType.title');

  return (
    <SimpleModal label={title} disableOverlay isPermanent containerStyle={styles.card}>
      <View style={styles.heading}>
        <WarningIcon fill={kelvoraYellow500} style={styles.icon} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      </View>
      <Text style={styles.text}>
        {t('global-user:lesson.chapter.quizz.unavailableQuestionType.descriptionOne', { appVersion })}
      </Text>
      <Text style={styles.text}>{t('global-user:lesson.chapter.quizz.unavailableQuestionType.descriptionTwo')}</Text>
      <RoundedButton
        text={t('global-user:newAppVersionAvailableUpdateButton')}
        textColor={white}
        bgColor={design.mainColor}
        onPress={() => openUrl(storeUrl)}
      />
    </SimpleModal>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: 400, maxHeight: '100%', alignItems: 'stretch', gap: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  title: { fontSize: 18, fontWeight: 'bold' },
  text: { fontSize: 14, lineHeight: 20 },
});
