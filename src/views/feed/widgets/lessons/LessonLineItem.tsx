/*
 * Draws a lesson as one pressable row: picture, texts with rating and views, and a status circle.
 * The lesson and its activity come from the parent, and only the track title is read from the
 * store. The exported component is Line wrapped by withHoverEvent, and isHover drives the
 * background animation.
 */
import { Animated, StyleSheet, View } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { getChapterIcon } from '#/models/chapters/chapterImages';
import { indexBy } from '#/models/helpers/collections';
import type { Lesson, LessonActivity } from '#/models/lessons/lesson';
import { getLessonImage } from '#/models/lessons/lessonFields';
import { getEnabledTracks } from '#/models/tracks/selectors';
import { getLessonTrackTitle } from '#/models/tracks/trackFields';
import { useAppSelector } from '#/store/hooks';
import { LessonRatingStars } from '#/views/catalogue/lessons/rows/LessonRatingStars';
import { LessonStatusCircle } from '#/views/catalogue/lessons/rows/LessonStatusCircle';
import { LessonViewsInfo } from '#/views/catalogue/lessons/rows/LessonViewsInfo';
import { useOpenLesson } from '#/views/catalogue/lessons/useOpenLesson';
import { useBackgroundAnimation } from '#/views/components/animation/triggeredAnimations';
import { Touchable } from '#/views/components/buttons/Touchable';
import { type HoverProps, withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { CachedImage } from '#/views/components/images/CachedImage';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey300, darkGrey500, hoverBackground, white } from '#/views/components/theme/palette';

type Props = HoverProps & { lesson: Lesson; lessonActivity?: LessonActivity; mainColor: string };

const PICTURE_SIZE = 54;
/**
 * Used twice with opposite signs: the row starts 14 to the right and the picture is pulled back by
 * 14. The picture's left edge so meets the parent's edge, and 54 - 14 = 40 of its width lies on
 * the row. Both margins have to change together.
 */
const OVERHANG = 14;

/** A lesson within a card of a small screen. */
export const LessonLineItem = withHoverEvent(Line);

/**
 * The hover flag is taken out first, so that facts can be spread into the stars and the views
 * without it.
 */
function Line({ isHover, ...facts }: Props) {
  const { lesson, mainColor } = facts;
  const open = useOpenLesson(lesson);
  // Only the title leaves the selector. The index by _id is a new object at each run, and
  // returning that instead would make the row render again after every store change.
  const trackTitle = useAppSelector((state) => getLessonTrackTitle(indexBy(getEnabledTracks(state), '_id'), lesson));
  // The result is an animated style, so it has to go on an Animated.View; a plain View cannot take
  // it.
  const background = useBackgroundAnimation({ trigger: isHover, from: white, to: hoverBackground });

  // The picture is the first address that is not empty: the lesson's mobile image, then its site
  // image, then the icon of its first chapter. The || also passes over an empty string, which ??
  // would keep. Without a track title that line is left out and the other texts close up.
  return (
    <Touchable onPress={open}>
      <Animated.View style={[styles.row, background]}>
        <CachedImage
          url={
            getLessonImage(lesson, 'mobile') || getLessonImage(lesson, 'site') || getChapterIcon(lesson, 0, 'mobile')
          }
          placeHolderImage={defaultLessonPicture}
          style={styles.picture}
        />
        <View style={styles.texts}>
          {!!trackTitle && (
            <Text numberOfLines={1} style={styles.track}>
              {trackTitle}
            </Text>
          )}
          <Text numberOfLines={2} style={styles.title}>
            {lesson.title}
          </Text>
          <View style={styles.facts}>
            <LessonRatingStars {...facts} size={11.5} disabled />
            <LessonViewsInfo {...facts} />
          </View>
        </View>
        <LessonStatusCircle lesson={lesson} size={40} mainColor={mainColor} />
      </Animated.View>
    </Touchable>
  );
}

/**
 * The height is fixed, so the texts have to fit: 13 for the track, 2 x 16 for the title and 2 x 2
 * for the gaps make 49, which leaves 27 for the rating line. Larger line heights eat into that
 * rest. The picture of 54 leaves 11 above and below.
 */
const styles = StyleSheet.create({
  row: {
    height: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginLeft: OVERHANG,
    paddingRight: 10,
    borderRadius: 10,
    ...elevationStyles.lvl2,
  },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, marginLeft: -OVERHANG, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  track: { fontSize: 11, lineHeight: 13, color: darkGrey300 },
  title: { fontSize: 14, lineHeight: 16, fontWeight: 'bold', color: darkGrey500 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
