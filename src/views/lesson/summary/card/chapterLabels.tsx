import Check from 'lucide-react-native/icons/check';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Clock from 'lucide-react-native/icons/clock';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Chapter } from '#/models/chapters/chapter';
import { getReadableChapterDuration } from '#/models/chapters/chapterDuration';
import { getNotionTitle } from '#/models/chapters/chapterPages';
import { nbQuestions } from '#/models/chapters/chapterQuizzes';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { bodyText } from '#/views/components/theme/palette';

export const RESULT_COLORS = { passed: colors.positive, failed: colors.danger } as const;

const CheckIcon = lineIcon(Check, { strokeWidth: 3 });
const DurationIcon = lineIcon(Clock);
const QuestionIcon = lineIcon(CircleQuestionMark);

type TitleProps = { lesson: Lesson; notionIndex: number; notionColor: string; style?: StyleProp<TextStyle> };

export function ChapterTitle({ lesson, notionIndex, notionColor, style }: TitleProps) {
  return (
    <Text numberOfLines={3} style={[styles.title, { color: notionColor }, style]}>
      {getNotionTitle(lesson, notionIndex)}
    </Text>
  );
}

export function ChapterResultLabel({ isSuccess, isError }: { isSuccess: boolean; isError: boolean }) {
  const t = useTranslation();
  if (isSuccess)
    return (
      <Fact Icon={CheckIcon} size={18} color={RESULT_COLORS.passed} text={t('global-user:lesson.chapter.success')} />
    );
  if (isError)
    return (
      <Fact Icon={CloseIcon} size={13} color={RESULT_COLORS.failed} text={t('global-user:lesson.chapter.failed')} />
    );
  return null;
}

type DurationProps = { chapter: Chapter; color?: string; overrideStyle?: StyleProp<ViewStyle> };

export function ChapterDuration({ chapter, color, overrideStyle }: DurationProps) {
  return (
    <Fact
      Icon={DurationIcon}
      size={16}
      color={color}
      text={getReadableChapterDuration(chapter)}
      style={overrideStyle}
    />
  );
}

type CountProps = { chapter: Chapter; lessonActive: LessonActive | undefined; style?: StyleProp<ViewStyle> };

export function ChapterQuestionCount({ chapter, lessonActive, style }: CountProps) {
  const t = useTranslation();
  const count = nbQuestions(chapter, lessonActive);
  if (count === 0) return null;
  const text = `${count} ${t('global-user:lesson.chapter.quizz.question', { count })}`;
  return <Fact Icon={QuestionIcon} size={15} text={text} style={[styles.fact, style]} />;
}

type FactProps = { Icon: IconComponent; size: number; text: string; color?: string; style?: StyleProp<ViewStyle> };

function Fact({ Icon, size, text, color = bodyText, style = styles.fact }: FactProps) {
  return (
    <View style={style}>
      <Icon fill={color} style={{ width: size, height: size }} />
      <Text numberOfLines={1} style={[styles.factText, { color }]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 15, lineHeight: 18, fontWeight: 'bold' },
  fact: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  factText: { flexShrink: 1, fontSize: 12 },
});
