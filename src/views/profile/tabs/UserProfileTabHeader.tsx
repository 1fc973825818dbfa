import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { USER_PROFILE_TABS } from '#/models/profile/profilePage';
import { Tab } from '#/views/components/paging/Tab';
import { Text } from '#/views/components/text/Text';
import { darkGrey200, darkGrey300, darkGrey500 } from '#/views/components/theme/palette';
import type { ProfileLayoutProps } from '../page/profilePageProps';

type Props = Pick<ProfileLayoutProps, 'selectedTab' | 'onTabPress'> & {
  isLarge?: boolean;
  tabStyle?: StyleProp<ViewStyle>;
};

export function UserProfileTabHeader({ selectedTab, onTabPress, isLarge, tabStyle }: Props) {
  const t = useTranslation();
  return (
    <View role="tablist" style={styles.row}>
      {Object.values(USER_PROFILE_TABS).map((tab) => {
        const selected = tab === selectedTab;
        return (
          <Tab key={tab} isActive={selected} onPress={() => onTabPress(tab)} style={[styles.tab, tabStyle]}>
            <Text style={[styles.label, { fontSize: isLarge ? 18 : 16, color: selected ? darkGrey500 : darkGrey300 }]}>
              {t(`global-user:userProfile.tabs.${tab}`)}
            </Text>
          </Tab>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tab: { padding: 14, borderColor: darkGrey200 },
  label: { fontWeight: 'bold', textAlign: 'center' },
});
