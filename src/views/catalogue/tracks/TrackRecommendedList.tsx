import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { getCategoriesById } from '#/models/categories/selectors';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { getRecommandedTracksSortByMandatory } from '#/models/tracks/recommendations';
import { useAppSelector } from '#/store/hooks';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import {
  DESKTOP_CONTAINER_ELEVATION,
  DESKTOP_CONTAINER_PADDING,
  DESKTOP_CONTAINER_RADIUS,
} from '#/views/components/page/desktopConstants';
import { HeaderBar } from '#/views/components/page/header/HeaderBar';
import { PausedWhileCovered } from '#/views/components/page/PausedWhileCovered';
import { getElevationStyle } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { UnlessMissing } from '../lists/UnlessMissing';
import { TrackHorizontalCardVerticalList } from './cards/TrackHorizontalCardVerticalList';

/** What is recommended to the learner's groups and not done yet, the compulsory tracks first. */
export function TrackRecommendedList() {
  const t = useTranslation();
  return (
    <View style={styles.page}>
      <HeaderBar title={t('global-user:widgets.recommendedTracks.title')} />
      <DesktopLayout>
        <PausedWhileCovered>
          <Recommendations />
        </PausedWhileCovered>
      </DesktopLayout>
    </View>
  );
}

function Recommendations() {
  const design = useDesign();
  const isLarge = useAppSelector(isLargeScreen);
  const tracks = useAppSelector(getRecommandedTracksSortByMandatory);
  const lessons = useAppSelector(getAllAvailableLessons);
  const categories = useAppSelector(getCategoriesById);
  return (
    <TrackHorizontalCardVerticalList
      {...{ tracks, lessons, categories, design }}
      showLessonImages
      small={!isLarge}
      ListEmptyComponent={
        <View>
          <UnlessMissing needs={['tracks', 'lessons']} />
        </View>
      }
      contentContainerStyle={isLarge ? styles.card : styles.plain}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  plain: { paddingHorizontal: 12, paddingVertical: 16 },
  card: {
    marginVertical: DESKTOP_CONTAINER_PADDING,
    marginHorizontal: DESKTOP_CONTAINER_ELEVATION,
    padding: 20,
    borderRadius: DESKTOP_CONTAINER_RADIUS,
    backgroundColor: white,
    ...getElevationStyle(DESKTOP_CONTAINER_ELEVATION),
  },
});
