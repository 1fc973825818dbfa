import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Lesson } from '#/models/lessons/lesson';
import { isAchieved, isLessonSucceeded } from '#/models/progress/lessonSuccess';
import { Text } from '#/views/components/text/Text';
import { dangerousRed500, validationGreen500 } from '#/views/components/theme/palette';

type Props = { lesson: Lesson; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

export function CapsuleStartStatus({ lesson, style, textStyle }: Props) {
  const t = useTranslation();
  if (!isAchieved(lesson, lesson.lessonActive)) return null;

  const status = isLessonSucceeded(lesson.lessonActive, lesson) ? 'success' : 'failure';
  const color = status === 'success' ? validationGreen500 : dangerousRed500;
  return (
    <View style={[styles.badge, { borderColor: color }, style]}>
      <Text style={[styles.text, { color }, textStyle]}>
        {t(`global-user:lesson.startPage.lessonStatus.${status}`)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { padding: 5, borderWidth: 1, borderRadius: 5 },
  text: { fontSize: 12, fontWeight: '600' },
});
