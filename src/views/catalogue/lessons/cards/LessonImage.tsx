/*
 * Draws a lesson's picture in a rounded frame, with optional layers over it: category chips at the
 * top, a rating at the bottom and a dark veil with a lock. The layers are absolutely positioned
 * and later ones cover earlier ones, which puts the veil over the chips and the rating. On its
 * trigger only the picture is scaled, inside the frame that clips it.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Category } from '#/models/categories/category';
import type { Lesson, LessonActivity } from '#/models/lessons/lesson';
import { getLessonCategories } from '#/models/lessons/lessonFields';
import { getLessonNbrOfRatings } from '#/models/lessons/lessonMetrics';
import type { ById } from '#/models/types';
import { useScaleAnimation } from '#/views/components/animation/triggeredAnimations';
import { LessonPreviewImage } from '#/views/components/images/LessonPreviewImage';
import { elevationStyles } from '#/views/components/theme/elevation';
import { veil80, white } from '#/views/components/theme/palette';
import { LessonRatingsLine } from '../info/infoLines';
import { LockedContentIcon } from '../lessonIcons';
import { CategoryChipList } from './CategoryChipList';

type Props = {
  lesson: Lesson;
  lessonActivity?: LessonActivity;
  /**
   * Side of the square; if it is left out, the width and height must come from style or from the
   * layout around it.
   */
  size?: number;
  categories?: ById<Category>;
  showCategories?: boolean;
  showSocialInfos?: boolean;
  scaleAnimTriggered?: boolean;
  isLocked?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function LessonImage(props: Props) {
  const { lesson, lessonActivity, size } = props;
  // At 1.08 a picture of 140 grows to about 151. The frame hides the excess, and a transform
  // doesn't move the layout around it.
  const zoom = useScaleAnimation({ trigger: props.scaleAnimTriggered, from: 1, to: 1.08 });
  // Needs the activity as well as the flag, so a caller that passes no activity gets no rating
  // pill. Comparing with 0 also keeps a bare count out of the JSX, where a number outside a Text
  // is an error on native.
  const showsRating = props.showSocialInfos && lessonActivity && getLessonNbrOfRatings(lesson, lessonActivity) > 0;

  return (
    <View style={[styles.frame, { width: size, height: size }, props.style]}>
      <Animated.View style={[StyleSheet.absoluteFill, zoom]}>
        <LessonPreviewImage lesson={lesson} style={styles.picture} />
      </Animated.View>
      {props.showCategories && (
        <CategoryChipList categories={getLessonCategories(lesson, props.categories)} style={styles.chips} />
      )}
      {showsRating && (
        <LessonRatingsLine
          lesson={lesson}
          lessonActivity={lessonActivity}
          iconSize={12}
          style={styles.pill}
          textStyle={styles.rating}
        />
      )}
      {props.isLocked && (
        <View style={[StyleSheet.absoluteFill, styles.veil]}>
          <LockedContentIcon fill={veil80} style={styles.lock} />
        </View>
      )}
    </View>
  );
}

/**
 * The picture has no radius of its own: the frame rounds it by clipping, so the corners stay the
 * same while it zooms. The pill's radius of 9 is half its height of 18, which makes its ends
 * round.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 8, overflow: 'hidden' },
  picture: { borderRadius: 0 },
  chips: { position: 'absolute', top: 6, left: 6, right: 6 },
  pill: {
    position: 'absolute',
    bottom: 6,
    left: 6,
    right: 6,
    height: 18,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 9,
    backgroundColor: white,
    ...elevationStyles.lvl1,
  },
  rating: { fontSize: 10 },
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  lock: { width: '55%', height: '55%' },
});
