import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { RESULT_COLORS } from '../../summary/card/chapterLabels';

export function ChapterResultPill({
  isSuccess,
  isError,
  small,
}: {
  isSuccess: boolean;
  isError: boolean;
  small?: boolean;
}) {
  const t = useTranslation();
  const backgroundColor = useLegibleGround(isSuccess ? RESULT_COLORS.passed : RESULT_COLORS.failed);
  if (!isSuccess && !isError) return null;
  return (
    <View style={[styles.pill, elevationStyles.lvl1, { height: small ? 20 : 25, backgroundColor }]}>
      <Text numberOfLines={1} style={styles.text}>
        {t(isSuccess ? 'global-user:lesson.chapter.success' : 'global-user:lesson.chapter.failed')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { width: 75, alignItems: 'center', justifyContent: 'center', borderRadius: 13 },
  text: { fontSize: 12, color: white },
});
