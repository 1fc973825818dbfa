/*
 * Lists tracks as a row of vertical cards that scrolls sideways, with a variant that puts a
 * section title above it. The titled variant takes out the title props and its container style and
 * hands the rest to the plain list. That one takes out what the cards need and passes what is left
 * to `UniversalFlatlist`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import type { ListTitleProps } from '../../lessons/cards/listProps';
import { TrackVerticalCardItem } from './TrackVerticalCardItem';
import type { TrackListProps } from './trackCardProps';
import { trackKey } from './trackCardProps';

export function TrackVerticalCardHorizontalList(props: TrackListProps) {
  // `list` is spread after the defaults, so a caller can override them, for instance `windowSize`.
  // The content style has to come after that spread, or the caller's style would replace the
  // padding instead of joining it.
  const { tracks, lessons, categories, design, small, onItemPress, ...list } = props;
  return (
    <UniversalFlatlist
      horizontal
      data={tracks}
      keyExtractor={trackKey}
      showsHorizontalScrollIndicator={false}
      initialNumToRender={6}
      maxToRenderPerBatch={6}
      windowSize={3}
      renderItem={({ item, index }) => (
        <TrackVerticalCardItem
          {...{ lessons, categories, design, small }}
          track={item}
          onPress={onItemPress}
          style={index > 0 ? FOLLOWING : styles.card}
        />
      )}
      {...list}
      contentContainerStyle={[styles.roomForShadows, list.contentContainerStyle]}
    />
  );
}

export function TrackVerticalCardHorizontalListWithTitle(
  props: TrackListProps & ListTitleProps & { containerStyle?: StyleProp<ViewStyle> },
) {
  // `design` stays in `list`, since both the title bar and the cards need it.
  const { title, titleStyle, titleContainerStyle, TitleComponent, subtitle, subtitleColor, containerStyle, ...list } =
    props;
  const t = useTranslation();
  return (
    <View style={containerStyle}>
      <SectionTitle
        {...{ titleStyle, TitleComponent, subtitle, subtitleColor }}
        title={title || t('global-user:widgets.track.title')}
        barColor={list.design.mainColor}
        containerStyle={[styles.title, titleContainerStyle]}
      />
      <TrackVerticalCardHorizontalList {...list} />
    </View>
  );
}

const styles = StyleSheet.create({
  roomForShadows: { padding: 2, paddingBottom: 4 },
  card: { width: 170 },
  gap: { marginLeft: 10 },
  title: { marginBottom: 10 },
});

/**
 * Cards after the first add a left margin of 10 to the common width. The array is built once, so
 * the memoised card gets the same style reference on each render.
 */
const FOLLOWING = [styles.card, styles.gap];
