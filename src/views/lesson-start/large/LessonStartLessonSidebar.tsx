import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { LessonDurationLine, LessonScoreLine } from '#/views/catalogue/lessons/info/infoLines';
import { Text } from '#/views/components/text/Text';
import { darkGrey100, darkGrey500 } from '#/views/components/theme/palette';
import { LessonStartActionButtons } from '../actions/LessonStartActionButtons';
import { LessonValidationLine } from '../info/startInfoLines';
import { LARGE_SIDE_BAR_WIDTH } from '../layoutConstants';
import type { BlockProps } from '../useLessonStartProps';
import { LessonStartSideImageCard } from './LessonStartSideImageCard';

type Props = BlockProps<'design' | 'user' | 'allLessonsActive' | 'integrationType' | 'now'> & { hideTitle: boolean };

export function LessonStartLessonSidebar(props: Props) {
  const { lesson, design } = props;
  const t = useTranslation();
  const line = { lesson, iconSize: 15, style: styles.line, textStyle: styles.lineText };

  return (
    <LessonStartSideImageCard lesson={lesson}>
      {!props.hideTitle && (
        <Text numberOfLines={3} style={styles.title}>
          {lesson.title}
        </Text>
      )}
      <LessonStartActionButtons {...props} btnStyles={styles.button} btnIconStyles={styles.buttonIcon} />
      <View style={styles.rule} />
      <Text role="heading" aria-level={2} style={styles.title}>
        {t('global-user:lesson.startPage.capsuleInfo')}
      </Text>
      <View style={styles.lines}>
        <LessonValidationLine {...line} />
        <LessonScoreLine {...line} />
        <LessonDurationLine {...line} iconColor={design.mainColor} />
      </View>
    </LessonStartSideImageCard>
  );
}

const INNER_WIDTH = LARGE_SIDE_BAR_WIDTH - 40;

const styles = StyleSheet.create({
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
  button: { width: INNER_WIDTH, height: 40 },
  buttonIcon: { width: 15, height: 15 },
  rule: { width: INNER_WIDTH, height: 1, backgroundColor: darkGrey100 },
  lines: { width: INNER_WIDTH, gap: 20 },
  line: { gap: 8 },
  lineText: { fontSize: 13 },
});
