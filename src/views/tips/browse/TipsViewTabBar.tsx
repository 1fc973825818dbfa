import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { NavigatorWrapperProps } from '#/navigation/factories/wrapper';
import { TIPS_VIEW_TABS_ROUTES } from '#/navigation/routes/routeNames';
import { IconButton } from '#/views/components/buttons/IconButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { NavSearchIcon } from '#/views/components/icons/NavSearchIcon';
import { BackButton } from '#/views/components/page/header/BackButton';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { Tab } from '#/views/components/paging/Tab';
import { SearchField } from '#/views/components/search/SearchField';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

type Navigator = Pick<NavigatorWrapperProps, 'state' | 'navigation'>;

type Props = Navigator & {
  /** None while the search is closed. */
  search: string | undefined;
  onSearchChange: (search: string | undefined) => void;
};

export function TipsViewTabBar({ search, onSearchChange, ...navigator }: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const isSearching = search !== undefined;
  return (
    <HeaderContainer>
      {isSearching ? (
        <View style={styles.field}>
          <SearchField
            autoFocus
            value={search}
            placeholder={t('global-user:search.searchTips')}
            onChange={onSearchChange}
          />
        </View>
      ) : (
        <>
          <BackButton color={mainColor} style={styles.side} />
          <TabButtons {...navigator} />
        </>
      )}
      <IconButton
        Icon={isSearching ? CloseIcon : NavSearchIcon}
        accessibilityLabel={t(isSearching ? 'global-user:close' : 'global-user:search.searchTips')}
        fill={mainColor}
        onPress={() => onSearchChange(isSearching ? undefined : '')}
        iconStyle={isSearching ? styles.cross : styles.magnifier}
        style={styles.side}
      />
    </HeaderContainer>
  );
}

function TabButtons({ state, navigation }: Navigator) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const tabs = navigation as MaterialTopTabBarProps['navigation'];
  return (
    <View role="tablist" style={styles.tabs}>
      {Object.values(TIPS_VIEW_TABS_ROUTES).map((name) => {
        const route = state.routes.find((one) => one.name === name);
        const isFocused = route === state.routes[state.index];
        const open = () => {
          const event = tabs.emit({ type: 'tabPress', target: route?.key, canPreventDefault: true });
          if (!isFocused && !event.defaultPrevented) tabs.navigate(name, route?.params, { merge: true });
        };
        return (
          <Tab key={name} isActive={isFocused} onPress={open} style={styles.tab}>
            <Text style={[styles.label, isFocused && { fontWeight: 'bold', color: mainColor }]}>
              {t(`global-user:tips.navigationTabs.${name}`)}
            </Text>
          </Tab>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  side: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center', outlineOffset: -4 },
  field: { flex: 1, marginLeft: 12 },
  cross: { width: 20, height: 20 },
  magnifier: { width: 25, height: 25 },
  tabs: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center' },
  tab: { paddingHorizontal: 18, paddingTop: 3, borderBottomWidth: 3, outlineOffset: -4 },
  label: { fontSize: 16, color: darkGrey500 },
});
