import { StyleSheet, View } from 'react-native';
import type { NavigatorWrapperProps } from '#/navigation/factories/wrapper';
import { AppLogo } from '#/views/components/organisation/AppLogo';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { MenuButton } from '#/views/components/page/header/MenuButton';
import { useDesign } from '#/views/components/theme/useDesign';
import { HomeHeaderSearchBar } from './HomeHeaderSearchBar';
import { HomeTabItems } from './HomeTabItems';

export function HomeHeaderLarge({ state, navigation }: Omit<NavigatorWrapperProps, 'children'>) {
  const design = useDesign();
  return (
    <HeaderContainer style={styles.header}>
      <View style={styles.start}>
        <MenuButton design={design} style={styles.menu} />
        <View style={styles.logo}>
          <AppLogo />
        </View>
      </View>
      <View style={[StyleSheet.absoluteFill, styles.centre]}>
        <HomeTabItems isLarge activeIndex={state.index} onPress={(tab) => navigation.navigate(tab)} />
      </View>
      <HomeHeaderSearchBar design={design} containerStyle={styles.search} />
    </HeaderContainer>
  );
}

const styles = StyleSheet.create({
  header: { justifyContent: 'space-between' },
  start: { flexDirection: 'row', alignItems: 'center' },
  menu: { width: 65, paddingLeft: 20 },
  logo: { width: 160, height: 32 },
  centre: { alignItems: 'center', pointerEvents: 'box-none' },
  search: { marginRight: 20 },
});
