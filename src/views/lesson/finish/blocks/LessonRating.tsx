/*
 * Lets the learner rate a lesson with stars and sends the rating at once, with no separate button
 * to confirm. The stars fill on the press, before the request has an answer, and a failed request
 * empties them again and shows an error toast. The chosen number lives in this component alone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { createStarRating } from '#/models/lessons/rating';
import { isLessonSucceeded } from '#/models/progress/lessonSuccess';
import { getUserId } from '#/models/user/selectors';
import { rateLessonAndFetchLessonActivity } from '#/services/lessons/actions';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { StarRatingBar } from '#/views/catalogue/lessons/rows/StarRatingBar';
import { Text } from '#/views/components/text/Text';
import { kelvoraYellow600, lightGrey200, mutedText } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import type { BlockProps } from './blockProps';

export function LessonRating({ lesson, lessonActive, starSize }: BlockProps & { starSize: number }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const userId = useAppSelector(getUserId);
  // Zero means no star chosen. Each new mount starts there, as no earlier rating is read here.
  const [rating, setRating] = useState(0);

  const rate = (stars: number) => {
    // A rating is built from the user's id, so without one a press neither fills a star nor sends
    // anything.
    if (!userId) return;
    // Set before the dispatch, so that the bar answers the press without waiting for the network.
    setRating(stars);
    dispatch(rateLessonAndFetchLessonActivity(createStarRating({ _id: userId }, lesson, stars))).subscribe({
      error() {
        setRating(0);
        defaultErrorToast();
      },
    });
  };

  // Colours only the heading. The stars keep their yellow and grey whether or not the lesson was
  // passed.
  const color = isLessonSucceeded(lessonActive, lesson) ? mainColor : mutedText;
  return (
    <View style={styles.block}>
      <Text role="heading" aria-level={2} style={[styles.title, { color }]}>
        {t('global-user:lesson.rating')}
      </Text>
      <StarRatingBar
        rating={rating}
        starSize={starSize}
        fullStarColor={kelvoraYellow600}
        emptyStarColor={lightGrey200}
        starStyle={styles.star}
        onPress={rate}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  star: { marginHorizontal: 2 },
});
