import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { UnlessMissing } from '#/views/catalogue/lists/UnlessMissing';
import { TrackHorizontalCardItem } from '#/views/catalogue/tracks/cards/TrackHorizontalCardItem';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import type { WidgetProps } from '../widgetProps';
import { useHomeTracks } from './useHomeTracks';

export function TrackLargeListSmall({ design, containerStyle }: WidgetProps) {
  const t = useTranslation();
  const { tracks, lessons, categories } = useHomeTracks();
  return (
    <View style={[containerStyle, styles.column]}>
      <SectionTitle title={t('global-user:widgets.track.title')} barColor={design.mainColor} />
      {tracks.map((track) => (
        <TrackHorizontalCardItem key={track._id} {...{ track, lessons, categories, design }} />
      ))}
      {tracks.length === 0 && <UnlessMissing needs={['tracks', 'lessons']} />}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
