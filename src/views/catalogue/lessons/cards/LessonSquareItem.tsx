/*
 * Draws a lesson as a square tile, and a plain tile with a question mark to stand in a lesson's
 * place. The lesson tile stacks the thumbnail, a dark gradient and then the texts, in that order,
 * so that the white text lies on the shaded part. A press goes to useOpenLesson unless the tile is
 * disabled or the lesson is read-only.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { isLessonReadOnly } from '#/models/authoring/lessonReadings';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import type { Lesson, LessonActivity } from '#/models/lessons/lesson';
import { lessonTitle } from '#/models/lessons/lessonTexts';
import { useAppSelector } from '#/store/hooks';
import { useScaleAnimation } from '#/views/components/animation/triggeredAnimations';
import { Touchable } from '#/views/components/buttons/Touchable';
import type { HoverProps } from '#/views/components/buttons/withHoverEvent';
import { withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { LessonThumbnail } from '../LessonThumbnail';
import { LessonRatingStars } from '../rows/LessonRatingStars';
import { LessonStatusCircle } from '../rows/LessonStatusCircle';
import type { LessonPressHandler } from '../useOpenLesson';
import { useOpenLesson } from '../useOpenLesson';

/**
 * Also the placeholder's default side on screens that aren't large, so that it matches a real tile
 * there.
 */
export const ITEM_WIDTH = 180;
/**
 * Unrelated to the ITEM_HEIGHT of 48 that LessonActionsList exports; mind which one an import
 * takes.
 */
export const ITEM_HEIGHT = 180;
/** Of what stands where a lesson will be. */
export const PLACEHOLDER_COLOR = '#E4E4E4';

type Props = HoverProps & {
  lesson: Lesson;
  /**
   * Takes precedence over lesson.metrics for the number of views.
   */
  lessonActivity?: LessonActivity;
  mainColor: string;
  /**
   * Passed on to lessonTitle; the other texts of the tile don't follow it.
   */
  lang?: string;
  hideLessonProgression?: boolean;
  /** Of the chip that an achieved lesson bears. */
  chipText?: string;
  chipColor?: string;
  /**
   * Blocks the press but doesn't bring the not-allowed cursor, which is kept for read-only
   * lessons.
   */
  disabled?: boolean;
  onPress?: LessonPressHandler;
  containerStyle?: StyleProp<ViewStyle>;
};

const shade = (opacity: number) => `rgba(0, 0, 0, ${opacity})`;
/**
 * Without locations the seven colours are spread evenly from top to bottom, so full strength
 * starts at stop 4 of 0 to 6, two thirds down, or 120 on a tile 180 high. The repeated 0.6 keeps
 * the shade level from there to the bottom edge, where the texts are aligned.
 */
const SHADES = [shade(0.01), shade(0.05), shade(0.13), shade(0.32), shade(0.6), shade(0.6), shade(0.6)] as const;

export const LessonSquareItem = withHoverEvent(SquareCard);

function SquareCard(props: Props) {
  const { lesson, lessonActivity, mainColor } = props;
  const t = useTranslation();
  const open = useOpenLesson(lesson, props.onPress);
  // Only the thumbnail is scaled, from 180 to 198 on a tile of the default size; styles.clip cuts
  // off what goes past the edge.
  const zoom = useScaleAnimation({ trigger: props.isHover, from: 1, to: 1.1 });
  // The fallback is by object, not by field: an activity without a view count gives 0 even if
  // lesson.metrics has one. The raw count also goes to t, so that the word can agree with the
  // number.
  const count = (lessonActivity ?? lesson.metrics)?.view ?? 0;
  const isReadOnly = isLessonReadOnly(lesson);

  return (
    <Touchable
      disabled={props.disabled || isReadOnly}
      onPress={open}
      style={[styles.card, isReadOnly && NOT_ALLOWED, props.containerStyle]}
    >
      <View style={styles.clip}>
        <Animated.View style={[StyleSheet.absoluteFill, zoom]}>
          <LessonThumbnail lesson={lesson} style={StyleSheet.absoluteFill} />
        </Animated.View>
        <LinearGradient colors={SHADES} style={StyleSheet.absoluteFill} />
        <Text numberOfLines={2} style={styles.title}>
          {lessonTitle(lesson, props.lang)}
        </Text>
        <View style={styles.facts}>
          <View>
            <LessonRatingStars {...{ lesson, lessonActivity, mainColor }} size={9} disabled />
            <Text
              style={styles.views}
            >{`+${formatNumberWithUnits({ num: count })} ${t('global-user:view', { count })}`}</Text>
          </View>
          {!props.hideLessonProgression && <LessonStatusCircle lesson={lesson} size={26} mainColor={mainColor} />}
        </View>
        {lesson.lessonAchieved && (
          <Text style={[styles.chip, { backgroundColor: props.chipColor ?? '#4DB133' }]}>
            {props.chipText ?? t('global-user:completed')}
          </Text>
        )}
      </View>
    </Touchable>
  );
}

export function LessonSquareItemPlaceholder({
  size = 228,
  smallSize = ITEM_WIDTH,
}: {
  size?: number;
  smallSize?: number;
}) {
  // With the defaults this is 228 on a large screen and 180 otherwise. The tile is hidden from
  // screen readers, as its question mark would tell them nothing.
  const side = useAppSelector(isLargeScreen) ? size : smallSize;
  return (
    <View aria-hidden style={[styles.placeholder, { width: side, height: side }]}>
      <Text style={styles.questionMark}>?</Text>
    </View>
  );
}

/**
 * On iOS and Android the select finds no match and gives undefined, which a style array ignores.
 */
const NOT_ALLOWED = Platform.select<object>({ web: { cursor: 'not-allowed' } });

/**
 * card and clip are two views because hiding the overflow on the view that bears the shadow would
 * cut the shadow off on iOS. Both need the same radius of 5, or the clipped content and the white
 * card behind it would have different corners.
 */
const styles = StyleSheet.create({
  card: { width: ITEM_WIDTH, height: ITEM_HEIGHT, borderRadius: 5, backgroundColor: white, ...elevationStyles.lvl3 },
  clip: { flex: 1, justifyContent: 'flex-end', gap: 4, padding: 6, overflow: 'hidden', borderRadius: 5 },
  title: {
    fontSize: 12,
    lineHeight: 16,
    fontWeight: 'bold',
    color: white,
    textShadowColor: shade(0.4),
    textShadowRadius: 2,
  },
  facts: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  views: { fontSize: 10, color: white },
  chip: {
    position: 'absolute',
    top: 6,
    alignSelf: 'center',
    paddingHorizontal: 10,
    paddingVertical: 2,
    overflow: 'hidden',
    borderRadius: 10,
    fontSize: 11,
    color: white,
  },
  placeholder: { alignItems: 'center', justifyContent: 'center', borderRadius: 5, backgroundColor: '#F5F5F5' },
  questionMark: { fontSize: 140, color: PLACEHOLDER_COLOR },
});
