import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { LessonCommonActionBtn } from './actions/LessonCommonActionBtn';
import type { LessonErrorCode } from './loads';

type Props = { design: Design; lessonErrorCode: LessonErrorCode | undefined; onRetry: () => void };

export function LessonStartError({ design, lessonErrorCode, onRetry }: Props) {
  const t = useTranslation();
  if (!lessonErrorCode) return null;

  return (
    <View style={styles.root}>
      <Text role="alert" style={styles.text}>
        {t(`global-user:errors.fetchSingleLessonRessources.status${lessonErrorCode}`)}
      </Text>
      {lessonErrorCode === 500 && (
        <LessonCommonActionBtn
          text={t('global-user:retry')}
          bgColor={design.mainColor}
          textColor={design.mainColorText}
          onPress={onRetry}
          debounceTime={undefined}
          btnStyle={styles.retry}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 30 },
  text: { maxWidth: 340, fontSize: 16, lineHeight: 24, textAlign: 'center', color: darkGrey500 },
  retry: { minWidth: 180 },
});
