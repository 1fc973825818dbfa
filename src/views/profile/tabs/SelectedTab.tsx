import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getProfile } from '#/models/profile/selectors';
import { useAppSelector } from '#/store/hooks';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { Text } from '#/views/components/text/Text';
import { darkGrey300 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { getTabPadding, type ProfileLayoutProps, type ProfileTab } from '../page/profilePageProps';
import { UserProfileContentTab } from './UserProfileContentTab';
import { UserProfileProgressTab } from './UserProfileProgressTab';

const TABS = {
  progress: { Tab: UserProfileProgressTab, sections: ['progressStats', 'badges', 'categoryProgression'] },
  content: { Tab: UserProfileContentTab, sections: ['contentStats', 'lessons', 'tips'] },
} as const;

type Props = ProfileLayoutProps & { isLarge?: boolean; style?: StyleProp<ViewStyle> };

/** What the store holds for a tab. Where a failure has left a gap in it, that is said underneath. */
export function SelectedTab({ selectedTab, isLoading, onRetry, style, profileId, isOwnUserProfile, isLarge }: Props) {
  const { Tab, sections } = TABS[selectedTab];
  const storedCount = useAppSelector(
    (state) => sections.filter((section) => getProfile(state, profileId)?.[section]).length,
  );
  return (
    <View style={[styles.sections, { paddingHorizontal: getTabPadding(isLarge) }, style]}>
      {isLoading && <UserProfileTabLoader tab={selectedTab} />}
      {!isLoading && (storedCount > 0 || !onRetry) && <Tab {...{ profileId, isOwnUserProfile, isLarge }} />}
      {onRetry && storedCount < sections.length && <LoadFailure onRetry={onRetry} />}
    </View>
  );
}

function UserProfileTabLoader({ tab }: { tab: ProfileTab }) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  return (
    <View style={styles.loader}>
      <GridSpinner size={42} color={mainColor} />
      <Text style={styles.loaderText}>{t(`global-user:userProfile.loader.${tab}`)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 24 },
  loader: { alignItems: 'center', gap: 16, paddingVertical: 48 },
  loaderText: { fontSize: 15, color: darkGrey300 },
});
