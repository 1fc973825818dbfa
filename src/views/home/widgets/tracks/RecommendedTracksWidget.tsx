import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { getCategoriesById } from '#/models/categories/selectors';
import { getAllLessons } from '#/models/lessons/mergedLessons';
import { getPreviewTracksRecommandationList, getTrackRecommendations } from '#/models/tracks/recommendations';
import { goToTrackRecommendedList } from '#/navigation/actions/pages';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { TrackHorizontalCardItem } from '#/views/catalogue/tracks/cards/TrackHorizontalCardItem';
import { TitleWithShowMore } from '#/views/components/text/SectionTitle';
import type { WidgetProps } from '../widgetProps';

export function RecommendedTracksWidget({ design, containerStyle }: WidgetProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isLarge = useAppSelector(isLargeScreen);
  const tracks = useAppSelector(getPreviewTracksRecommandationList);
  const nbRecommended = useAppSelector((state) => Object.keys(getTrackRecommendations(state)).length);
  const lessons = useAppSelector(getAllLessons);
  const categories = useAppSelector(getCategoriesById);
  if (tracks.length === 0) return null;

  return (
    <View style={[containerStyle, styles.column]}>
      <TitleWithShowMore
        title={t('global-user:widgets.recommendedTracks.title')}
        barColor={design.mainColor}
        showMoreBtnTextColor={design.mainColor}
        hideShowMore={nbRecommended <= tracks.length}
        onShowMorePress={() => dispatch(goToTrackRecommendedList())}
      />
      {tracks.map((track) => (
        <TrackHorizontalCardItem
          key={track._id}
          showLessonImages
          {...{ track, lessons, categories, design }}
          small={!isLarge}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
