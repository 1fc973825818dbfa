import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { getAuthorSmallWidgetData, sortedAuthors } from '#/models/home/widgetData';
import { goToAuthorListPage } from '#/navigation/actions/pages';
import { refreshAuthorSmallWidgetData } from '#/services/widgets/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import {
  ContributorHorizontalCardItem,
  ContributorVerticalCardItem,
} from '#/views/catalogue/authors/contributors/contributorCards';
import { useRefreshOnMount } from '#/views/components/hooks/useRefreshOnMount';
import { toEdges } from '#/views/components/lists/toEdges';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { TitleWithShowMore } from '#/views/components/text/SectionTitle';
import { WIDGET_SIDE_PADDING, type WidgetProps } from '../widgetProps';

const SHOWN = 4;

export function AuthorSmallWidget({ design, containerStyle }: WidgetProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isLarge = useAppSelector(isLargeScreen);
  const contributors = sortedAuthors(useAppSelector(getAuthorSmallWidgetData));
  useRefreshOnMount(refreshAuthorSmallWidgetData);
  if (!contributors?.length) return null;

  const row = toEdges(WIDGET_SIDE_PADDING[isLarge ? 'large' : 'small']);
  const Card = isLarge ? ContributorHorizontalCardItem : ContributorVerticalCardItem;
  return (
    <View style={containerStyle}>
      <TitleWithShowMore
        title={t('global-user:widgets.contributors.title')}
        barColor={design.mainColor}
        showMoreBtnTextColor={design.mainColor}
        hideShowMore={contributors.length <= SHOWN}
        onShowMorePress={() => dispatch(goToAuthorListPage())}
      />
      <UniversalFlatlist
        horizontal
        data={contributors.slice(0, SHOWN)}
        keyExtractor={({ _id }) => _id}
        showsHorizontalScrollIndicator={false}
        style={row.style}
        contentContainerStyle={[styles.cards, row.contentContainerStyle]}
        renderItem={({ item }) => <Card contributor={item} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, paddingTop: 12, paddingBottom: 4 } });
