/*
 * Tells the learner which question is on screen out of how many, with a small icon and a
 * translated label below. The colour is picked once from the contrast setting and the design, then
 * shared by both texts and the icon. The whole is one accessible element that lets touches
 * through, so it can lie over a question.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { IconBox, type IconProps } from '#/views/components/icons/icon';
import { HighContrastContext } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { black } from '#/views/components/theme/palette';

/**
 * The index counts from 0 and is shown from 1: index 2 of 10 questions reads "3 / 10".
 */
type Props = { nbrOfQuestions: number; currentIndex: number; design: Design };

export function QuestionCounter({ nbrOfQuestions, currentIndex, design }: Props) {
  const t = useTranslation();
  // On the bar, which is pale whatever the organisation's colours, their text has little contrast.
  const color = use(HighContrastContext) !== undefined ? black : design.mainColorText;
  const textStyle = [styles.text, { color }];

  return (
    <View accessible style={styles.counter}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={textStyle}>{`${currentIndex + 1} / ${nbrOfQuestions}`}</Text>
        <QuestionCountIcon fill={color} style={styles.icon} />
      </View>
      <Text numberOfLines={1} style={textStyle}>
        {t('global-user:lesson.chapter.quizz.question', { count: nbrOfQuestions })}
      </Text>
    </View>
  );
}

/** A stack of cards. */
export function QuestionCountIcon({ fill, style }: IconProps) {
  // The rectangle is the front card and the path the L-shaped edge of the one behind it, at the
  // left and bottom. Both are drawn in a square of 11 units that stretches to the box given by the
  // style.
  return (
    <IconBox isLine style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 11 11">
        <Rect x={2.29} y={0.46} width={8.25} height={8.25} rx={0.92} fill={fill} />
        <Path d="M.46 2.29h.92v7.33h7.33v.92H1.38a.92.92 0 0 1-.92-.92z" fill={fill} />
      </Svg>
    </IconBox>
  );
}

const styles = StyleSheet.create({
  counter: { alignItems: 'center', gap: 2, pointerEvents: 'none' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { fontSize: 13, fontWeight: 'bold' },
  icon: { width: 20, height: 20 },
});
