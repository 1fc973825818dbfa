import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { UnlessMissing } from '#/views/catalogue/lists/UnlessMissing';
import { TrackVerticalCardItem } from '#/views/catalogue/tracks/cards/TrackVerticalCardItem';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import type { WidgetProps } from '../widgetProps';
import { useHomeTracks } from './useHomeTracks';

export function TrackLargeListLarge({ design, containerStyle, containerWidth }: WidgetProps) {
  const t = useTranslation();
  const { tracks, lessons, categories } = useHomeTracks();
  const { itemWidth, itemMargin } = getTrackGrid(containerWidth);
  const cardStyle = { width: itemWidth };
  return (
    <View style={[containerStyle, styles.column]}>
      <SectionTitle title={t('global-user:widgets.track.title')} barColor={design.mainColor} />
      {tracks.length === 0 ? (
        <UnlessMissing needs={['tracks', 'lessons']} />
      ) : (
        <View style={[styles.grid, { gap: itemMargin }]}>
          {tracks.map((track) => (
            <TrackVerticalCardItem key={track._id} {...{ track, lessons, categories, design }} style={cardStyle} />
          ))}
        </View>
      )}
    </View>
  );
}

/** Three or four cards fill a line; what is left of the width parts them. */
function getTrackGrid(width: number) {
  const [itemNbrPerLine, percent] = width < 700 ? [3, 30] : [4, 23.5];
  const itemWidth = Math.floor((width * percent) / 100);
  return {
    itemNbrPerLine,
    itemWidth,
    itemMargin: Math.floor((width - itemNbrPerLine * itemWidth) / (itemNbrPerLine - 1)),
  };
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
