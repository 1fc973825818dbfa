/*
 * Lays out a page whose header stays put while an icon panel and the children scroll together
 * beneath it. Colours and screen size come from the store, and `DesktopLayout` centres the scroll
 * view in a column on a desktop. The same desktop selector makes the content a card, so column and
 * card appear together.
 */
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { isDesktop, isLargeScreen } from '#/models/app-context/screenSelectors';
import { getDesign } from '#/models/design/selectors';
import { useAppSelector } from '#/store/hooks';
import type { IconComponent } from '#/views/components/icons/icon';
import { createElevationStyle } from '#/views/components/theme/elevation';
import { white } from '../theme/palette';
import { DesktopLayout } from './DesktopLayout';
import { DESKTOP_CONTAINER_ELEVATION, DESKTOP_CONTAINER_PADDING, DESKTOP_CONTAINER_RADIUS } from './desktopConstants';
import { HeaderBar } from './header/HeaderBar';
import { IconPanel } from './IconPanel';
import { ScrollViewWrapper } from './ScrollViewWrapper';

type Props = {
  title: string;
  Icon: IconComponent;
  disableScroll?: boolean;
  /** Keeps the focused field above the keyboard, which a drag closes. */
  holdsFields?: boolean;
  /**
   * True unless given, so a page that wants the back button has to pass false.
   */
  showMenuButton?: boolean;
  children: ReactNode;
};

/**
 * Spread over the scroll view only when `holdsFields` is set; otherwise the defaults stand. With
 * `handled`, a tap on a button acts while the keyboard is open, where the default would spend that
 * tap on closing it.
 */
const AROUND_KEYBOARD = {
  automaticallyAdjustKeyboardInsets: true,
  keyboardDismissMode: Platform.OS === 'web' ? 'none' : 'on-drag',
  keyboardShouldPersistTaps: 'handled',
} as const;

/** A header, a coloured panel with an icon, and scrolling content, which on a desktop is a card. */
export function IconHeaderPage({ title, Icon, disableScroll, holdsFields, showMenuButton = true, children }: Props) {
  const { mainColor, mainColorText } = useAppSelector(getDesign);
  // A large screen gets a panel of 180 with an icon of 90. Elsewhere it is 120, and the undefined
  // `iconStyle` makes `IconPanel` fall back to its own 65.
  const isLarge = useAppSelector(isLargeScreen);
  const isCard = useAppSelector(isDesktop);

  return (
    <View style={styles.page}>
      <HeaderBar title={title} showMenuButton={showMenuButton} />
      <DesktopLayout>
        <ScrollViewWrapper
          {...(holdsFields && AROUND_KEYBOARD)}
          scrollEnabled={!disableScroll}
          contentContainerStyle={[styles.content, isCard && styles.card]}
        >
          <IconPanel
            Icon={Icon}
            height={isLarge ? 180 : 120}
            iconStyle={isLarge ? styles.largeIcon : undefined}
            iconColor={mainColorText}
            panelColor={mainColor}
            style={isCard && styles.cardPanel}
          />
          {children}
        </ScrollViewWrapper>
      </DesktopLayout>
    </View>
  );
}

/**
 * The card does not clip its children, so the panel rounds its own top corners by the same radius;
 * square ones would stick out.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', backgroundColor: white },
  card: {
    marginVertical: DESKTOP_CONTAINER_PADDING,
    marginHorizontal: DESKTOP_CONTAINER_ELEVATION,
    borderRadius: DESKTOP_CONTAINER_RADIUS,
    ...createElevationStyle(DESKTOP_CONTAINER_ELEVATION),
  },
  cardPanel: { borderTopLeftRadius: DESKTOP_CONTAINER_RADIUS, borderTopRightRadius: DESKTOP_CONTAINER_RADIUS },
  largeIcon: { width: 90, height: 90 },
});
