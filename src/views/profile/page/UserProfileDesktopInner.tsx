/*
 * Lays out the profile page for large screens: a header bar, then one card with the person's
 * information and one with the tabs. It keeps no state: the selected tab, the load state and the
 * retry come in as props, and a tab press goes back up through onTabPress. Refusal is decided
 * first, then a failure without a profile, then the cards.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { DESKTOP_CONTAINER_PADDING } from '#/views/components/page/desktopConstants';
import { HeaderBar } from '#/views/components/page/header/HeaderBar';
import { lightGrey100, white } from '#/views/components/theme/palette';
import { UserProfileDesktopInformationBloc } from '../header/UserProfileDesktopInformationBloc';
import { SelectedTab } from '../tabs/SelectedTab';
import { UserProfileTabHeader } from '../tabs/UserProfileTabHeader';
import type { ProfileLayoutProps } from './profilePageProps';
import { UserProfileNoAccess } from './UserProfileNoAccess';

/**
 * A missing profile without onRetry means that loading goes on: the cards are rendered all the
 * same, and their blocks must accept an undefined profile. With a profile in store, a failure
 * leaves the cards in place and onRetry reaches the blocks through the spread props.
 */
export function UserProfileDesktopInner(props: ProfileLayoutProps) {
  return (
    <View style={styles.page}>
      <HeaderBar showMenuButton={props.fromDrawer} />
      <DesktopLayout isDesktopScreen>
        {!props.haveAccessToUser ? (
          <ScrollView contentContainerStyle={styles.content}>
            <UserProfileNoAccess style={[styles.card, styles.refusal]} />
          </ScrollView>
        ) : !props.profile && props.onRetry ? (
          <LoadFailure onRetry={props.onRetry} />
        ) : (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <UserProfileDesktopInformationBloc {...props} style={styles.card} />
            <View style={styles.card}>
              <UserProfileTabHeader
                isLarge
                selectedTab={props.selectedTab}
                onTabPress={props.onTabPress}
                tabStyle={styles.tab}
              />
              <SelectedTab {...props} isLarge style={styles.tabContent} />
            </View>
          </ScrollView>
        )}
      </DesktopLayout>
    </View>
  );
}

/**
 * The card clips its children, or their square corners would cover its rounded ones. The refusal
 * style comes after the card style in the array, so its grey replaces the white.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  content: { gap: 16, paddingVertical: DESKTOP_CONTAINER_PADDING },
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: white },
  refusal: { backgroundColor: lightGrey100 },
  tab: { minWidth: 200 },
  tabContent: { paddingVertical: 24 },
});
