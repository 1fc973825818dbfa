import { use } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { alpha } from '#/models/design/colors';
import { canShowHomeHeaderTabs } from '#/models/home/homeSelectors';
import type { NavigatorWrapperProps } from '#/navigation/factories/wrapper';
import type { HomeTab } from '#/navigation/routes/routeNames';
import { toggleSearch } from '#/services/app-context/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { slidesAway, useScrollTranslateYAnimation } from '#/views/components/animation/scrollAnimations';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useTogglePress } from '#/views/components/buttons/useTogglePress';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { NavSearchIcon } from '#/views/components/icons/NavSearchIcon';
import { AppLogo } from '#/views/components/organisation/AppLogo';
import { MenuButton } from '#/views/components/page/header/MenuButton';
import { hitslop } from '#/views/components/theme/accessibility';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { HomeRoutesContext } from '../HomeRoutesContext';
import { HomeTabItems } from './HomeTabItems';
import { BAR_HEIGHT, getSmallHeaderHeight } from './headerSizes';

/** Lies over the scenes. Its top bar slides away as they scroll, and the tabs stay. */
export function HomeHeaderSmall({ state, navigation }: Omit<NavigatorWrapperProps, 'children'>) {
  const design = useDesign();
  const { scrollAnimation } = use(HomeRoutesContext);
  const hasTabs = useAppSelector(canShowHomeHeaderTabs);
  const height = useAppSelector(getSmallHeaderHeight);
  const slide = useScrollTranslateYAnimation({
    animationValue: hasTabs ? scrollAnimation : undefined,
    from: 0,
    to: BAR_HEIGHT,
    translateValue: -BAR_HEIGHT,
  });

  const openTab = (tab: HomeTab) => {
    scrollAnimation?.stopAnimation();
    scrollAnimation?.setValue(0);
    navigation.navigate(tab);
  };

  return (
    <Animated.View {...slidesAway} style={[styles.header, { height }, slide]}>
      <View style={styles.bar}>
        <MenuButton design={design} style={styles.menu} />
        <View style={styles.logo}>
          <AppLogo />
        </View>
        <SearchToggle color={design.mainColor} />
      </View>
      <HomeTabItems activeIndex={state.index} onPress={openTab} />
    </Animated.View>
  );
}

function SearchToggle({ color }: { color: string }) {
  const dispatch = useAppDispatch();
  const label = useTranslation()('global-user:search.search');
  const Icon = useAppSelector((state) => state.appContextNatif.showSearch) ? CloseIcon : NavSearchIcon;
  const toggle = useTogglePress(() => dispatch(toggleSearch()));
  return (
    <Touchable
      aria-label={label}
      accessibilityHint={label}
      hitSlop={hitslop}
      onPress={toggle}
      style={[styles.search, { backgroundColor: alpha(color, 0.08) }]}
    >
      <Icon fill={color} style={styles.searchIcon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 6,
    justifyContent: 'center',
    backgroundColor: white,
    ...elevationStyles.lvl6,
  },
  bar: { height: BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  menu: { width: 60, paddingLeft: 16 },
  logo: { flex: 1, maxWidth: 160, height: 28 },
  search: {
    width: 28,
    height: 28,
    marginHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
  },
  searchIcon: { width: 14, height: 14 },
});
