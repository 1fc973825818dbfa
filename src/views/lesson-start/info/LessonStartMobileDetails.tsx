import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isEmpty } from '#/models/helpers/collections';
import { LessonAuthorLine } from '#/views/catalogue/authors/LessonAuthorLine';
import { LessonRatingsLine, LessonViewsLine } from '#/views/catalogue/lessons/info/infoLines';
import { Text } from '#/views/components/text/Text';
import { darkBlue400, darkBlue500 } from '#/views/components/theme/palette';
import { Separator } from '../sections/Separator';
import type { BlockProps } from '../useLessonStartProps';
import { LessonSharesLine } from './startInfoLines';

type Props = BlockProps<'design' | 'lessonActivity' | 'canShowUserProfilePages'>;

export function LessonStartMobileDetails({ lesson, design, lessonActivity, canShowUserProfilePages }: Props) {
  const t = useTranslation();
  if (isEmpty(lessonActivity)) return null;

  const figure = { lesson, lessonActivity, useIconLabel: false, style: styles.figure, textStyle: styles.number };
  return (
    <View style={styles.details}>
      {Boolean(lesson.author?.alias && design.displayLessonAuthor) && (
        <View style={styles.authors}>
          {(lesson.authors?.length ?? 0) < 2 && (
            <Text style={styles.createdBy}>{t('global-user:lessonStart.author.createdBy')}</Text>
          )}
          <LessonAuthorLine
            lesson={lesson}
            profileImageSize={20}
            enableGoToProfile={canShowUserProfilePages}
            textStyle={styles.alias}
          />
        </View>
      )}
      <View style={styles.figures}>
        <LessonRatingsLine {...figure} />
        <Separator />
        <LessonSharesLine {...figure} />
        <Separator />
        <LessonViewsLine {...figure} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: 10, marginBottom: 12 },
  authors: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  createdBy: { flexShrink: 0, fontSize: 14, color: darkBlue400 },
  alias: { fontSize: 14, fontWeight: '600', color: darkBlue500 },
  figures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  figure: { width: 115, height: 35, flexShrink: 1, justifyContent: 'center' },
  number: { fontWeight: 'bold' },
});
