import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import type { ListTitleProps } from '../../lessons/cards/listProps';
import { TrackHorizontalCardItem } from './TrackHorizontalCardItem';
import type { TrackListProps } from './trackCardProps';
import { trackKey } from './trackCardProps';

type Props = Omit<TrackListProps, 'ListHeaderComponent'> & {
  showLessonImages?: boolean;
  ListHeaderComponent?: ReactElement;
};

export function TrackHorizontalCardVerticalList(props: Props) {
  const { tracks, lessons, categories, design, small, showLessonImages, onItemPress, ...list } = props;
  return (
    <UniversalFlatlist
      data={tracks}
      keyExtractor={trackKey}
      initialNumToRender={4}
      maxToRenderPerBatch={4}
      windowSize={5}
      renderItem={({ item, index }) => (
        <TrackHorizontalCardItem
          {...{ lessons, categories, design, small, showLessonImages }}
          track={item}
          onPress={onItemPress}
          style={index > 0 && styles.following}
        />
      )}
      {...list}
      contentContainerStyle={[styles.roomForShadows, list.contentContainerStyle]}
    />
  );
}

export function TrackHorizontalCardVerticalListWithTitle({
  title,
  titleContainerStyle,
  ...list
}: Props & Pick<ListTitleProps, 'title' | 'titleContainerStyle'>) {
  const t = useTranslation();
  const header = (
    <>
      {list.ListHeaderComponent}
      <SectionTitle
        title={title || t('global-user:allLessons')}
        barColor={list.design.mainColor}
        containerStyle={[styles.title, titleContainerStyle]}
      />
    </>
  );
  return <TrackHorizontalCardVerticalList {...list} ListHeaderComponent={header} />;
}

const styles = StyleSheet.create({
  roomForShadows: { padding: 2 },
  following: { marginTop: 12 },
  title: { marginBottom: 10 },
});
