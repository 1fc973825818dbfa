/*
 * Loads the contributors when the screen mounts and shows them from the store as a grid of cards.
 * The store's status decides what surrounds them: a failed load with nothing to show gives a retry
 * panel, and a load in progress lays a spinner over whatever is there. The window size picks one
 * of three fixed layouts, whose fields are spread straight into the list as props.
 */
import PenTool from 'lucide-react-native/icons/pen-tool';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions, isLargeScreen } from '#/models/app-context/screenSelectors';
import type { Author } from '#/models/authors/author';
import { getAuthors, getAuthorsStatus } from '#/models/authors/selectors';
import { toListMemo } from '#/models/helpers/collections';
import { USER_PROFILE_TABS } from '#/models/profile/profilePage';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { fetchAuthors } from '#/services/authors/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { RootState } from '#/store/types';
import { useRefreshOnMount } from '#/views/components/hooks/useRefreshOnMount';
import { lineIcon } from '#/views/components/icons/icon';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { IconHeaderPage } from '#/views/components/page/IconHeaderPage';
import { useShowMenuButton } from '#/views/components/page/useShowMenuButton';
import { useDesign } from '#/views/components/theme/useDesign';
import { ContributorsMultiCardsRowsVerticalList } from './contributors/ContributorsMultiCardsRowsVerticalList';

const ContributorsIcon = lineIcon(PenTool, { strokeWidth: 1.5 });

/** Everybody who creates content for the organisation. */
export function AuthorListScreen() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const contributors = toListMemo(useAppSelector(getAuthors));
  const status = useAppSelector(getAuthorsStatus);
  const layout = useAppSelector(getLayout);
  useRefreshOnMount(fetchAuthors);

  // Given to the list as its press handler, so it replaces the cards' own way of opening a profile
  // and lands on the content tab.
  const openProfile = ({ _id }: Author) =>
    dispatch(pushUserProfilePage({ profileId: _id, initialTab: USER_PROFILE_TABS.CONTENT }));

  // The failure panel needs both an error and an empty list: if a later refresh fails, the
  // contributors already loaded stay on screen. Pressing retry dispatches the same fetch as the
  // mount does.
  return (
    <IconHeaderPage
      disableScroll
      title={t('global-user:header.author')}
      Icon={ContributorsIcon}
      showMenuButton={useShowMenuButton()}
    >
      <View style={styles.body}>
        {contributors.length === 0 && status === 'loading-error' ? (
          <LoadFailure onRetry={() => fireAndForget(dispatch(fetchAuthors()))} />
        ) : (
          <ContributorsMultiCardsRowsVerticalList
            {...layout}
            contributors={contributors}
            onItemPress={openProfile}
            itemStyle={styles.card}
            style={StyleSheet.absoluteFill}
          />
        )}
        {status === 'loading' && (
          <View
            role="progressbar"
            aria-label={t('global-user:loading')}
            style={[StyleSheet.absoluteFill, styles.loader]}
          >
            <GridSpinner size={40} color={mainColor} />
          </View>
        )}
      </View>
    </IconHeaderPage>
  );
}

/**
 * Returns one of the constants below rather than a new object, so the selector's result keeps its
 * identity and the screen does not render again for each small resize. On a window that is not
 * large, a width of 359 gives the narrow layout and 360 the medium one.
 */
function getLayout(state: RootState) {
  if (isLargeScreen(state)) return LAYOUTS.large;
  return getWindowDimensions(state).width < 360 ? LAYOUTS.narrow : LAYOUTS.medium;
}

/**
 * Column count and wrapper width go together: 4 columns at 25% or 2 at 50% fill a row exactly, so
 * change both at once.
 */
const LAYOUTS = {
  large: {
    numColumns: 4,
    itemWrapperStyle: { width: '25%', padding: '1%' },
    contentContainerStyle: { padding: '1.5%' },
  },
  medium: { numColumns: 2, itemWrapperStyle: { width: '50%', padding: 4 }, contentContainerStyle: { padding: 8 } },
  narrow: {
    numColumns: 1,
    useHorizontalCard: true,
    itemWrapperStyle: { width: '100%', paddingVertical: 4 },
    contentContainerStyle: { padding: 8 },
  },
} as const;

/**
 * The full card width overrides the fixed width each card has by default, so the wrapper sets the
 * size. The loader ignores pointer events, which leaves the list under it usable during a refresh.
 */
const styles = StyleSheet.create({
  body: { flex: 1, alignSelf: 'stretch' },
  card: { width: '100%' },
  loader: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
