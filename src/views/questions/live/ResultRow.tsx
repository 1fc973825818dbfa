import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';

/** One raised line of a session's results. The viewer's own has a border, in `markColor`. */
export function ResultRow({ markColor, children }: { markColor?: string; children: ReactNode }) {
  return (
    <View style={styles.margins}>
      <View accessible style={[styles.row, !!markColor && [styles.marked, { borderColor: markColor }]]}>
        {children}
      </View>
    </View>
  );
}

export function OwnAnswerLabel() {
  const t = useTranslation();
  return <Text style={styles.own}>{t('global-user:lesson.chapter.quizz.selectedAnswer')}</Text>;
}

const styles = StyleSheet.create({
  margins: { width: '100%', alignItems: 'center', paddingHorizontal: 12, paddingVertical: 5 },
  row: {
    width: '100%',
    maxWidth: 550,
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 5,
    backgroundColor: white,
    ...elevationStyles.lvl4,
  },
  marked: { borderWidth: 2, padding: 10 },
  own: { fontSize: 10 },
});
