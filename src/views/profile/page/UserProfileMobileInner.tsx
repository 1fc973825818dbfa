/*
 * Lays out the profile page for small screens: a header bar above one scroll view that holds the
 * information, the tab header and the selected tab. Like the desktop layout it is driven by props
 * alone, and it decides in the same order between refusal, failure without a profile and content.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { HeaderBar } from '#/views/components/page/header/HeaderBar';
import { resetElevationStyle } from '#/views/components/theme/elevation';
import { profileBackground, white } from '#/views/components/theme/palette';
import { UserProfileMobileInformationBloc } from '../header/UserProfileMobileInformationBloc';
import { SelectedTab } from '../tabs/SelectedTab';
import { UserProfileTabHeader } from '../tabs/UserProfileTabHeader';
import type { ProfileLayoutProps } from './profilePageProps';
import { UserProfileNoAccess } from './UserProfileNoAccess';

export function UserProfileMobileInner(props: ProfileLayoutProps) {
  const { haveAccessToUser } = props;
  // The header looks at access alone, so it keeps its inverted colours above a load failure as
  // well. Without access the style is false, which React Native ignores.
  return (
    <View style={styles.page}>
      {/* Flat and in the main colour, it runs on into the band beneath. */}
      <HeaderBar
        showMenuButton={props.fromDrawer}
        invertedColors={haveAccessToUser}
        style={haveAccessToUser && resetElevationStyle()}
      />
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {!haveAccessToUser ? (
          <UserProfileNoAccess style={styles.content} />
        ) : !props.profile && props.onRetry ? (
          <LoadFailure onRetry={props.onRetry} />
        ) : (
          <>
            <UserProfileMobileInformationBloc {...props} />
            <UserProfileTabHeader selectedTab={props.selectedTab} onTabPress={props.onTabPress} tabStyle={styles.tab} />
            <SelectedTab {...props} style={styles.tabContent} />
          </>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * flexGrow on both the scroll content and the tab content stretches a short tab down to the
 * bottom, so that its background leaves no white strip below.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  content: { flexGrow: 1 },
  tab: { flex: 1 },
  tabContent: { flexGrow: 1, paddingVertical: 20, backgroundColor: profileBackground },
});
