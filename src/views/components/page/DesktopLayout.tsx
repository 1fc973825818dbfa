import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { alpha } from '#/models/design/colors';
import { getDesign } from '#/models/design/selectors';
import { useAppSelector } from '#/store/hooks';
import {
  DESKTOP_CONTAINER_PADDING,
  DESKTOP_CONTAINER_WIDTH,
  DESKTOP_SIDEBAR_PADDING,
  DESKTOP_SIDEBAR_TOTAL_WIDTH,
} from './desktopConstants';
import { ScrollViewWrapper } from './ScrollViewWrapper';

type Props = {
  children: ReactNode;
  renderSidebar?: ReactNode | (() => ReactNode);
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** True forces the desktop arrangement; false does not prevent it. */
  isDesktopScreen?: boolean;
};

/**
 * On a desktop, centres its children in a column beside an optional sidebar. Elsewhere they fill the page. They are the
 * same views at every width: turning a tablet costs no text that is being written, and no scroll position.
 */
export function DesktopLayout({
  children,
  renderSidebar,
  containerStyle,
  contentContainerStyle,
  isDesktopScreen,
}: Props) {
  const { mainColor } = useAppSelector(getDesign);
  const isDesktopWindow = useAppSelector(isDesktop);
  const isColumn = isDesktopScreen || isDesktopWindow;
  const hasSidebar = isColumn && !!renderSidebar;

  return (
    <View style={isColumn ? [styles.row, { backgroundColor: alpha(mainColor, 0.06) }, containerStyle] : styles.page}>
      {hasSidebar && (
        <ScrollViewWrapper style={styles.sidebar} contentContainerStyle={styles.sidebarContent}>
          {typeof renderSidebar === 'function' ? renderSidebar() : renderSidebar}
        </ScrollViewWrapper>
      )}
      <View style={isColumn ? [styles.column, hasSidebar && styles.besideSidebar, contentContainerStyle] : styles.page}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { flex: 1, width: '100%', flexDirection: 'row', justifyContent: 'center' },
  sidebar: {
    width: DESKTOP_SIDEBAR_TOTAL_WIDTH,
    minWidth: DESKTOP_SIDEBAR_TOTAL_WIDTH,
    maxWidth: DESKTOP_SIDEBAR_TOTAL_WIDTH,
    height: '100%',
  },
  sidebarContent: { paddingHorizontal: DESKTOP_SIDEBAR_PADDING, paddingVertical: DESKTOP_CONTAINER_PADDING },
  column: {
    flex: 1,
    width: '100%',
    height: '100%',
    maxWidth: DESKTOP_CONTAINER_WIDTH,
    marginHorizontal: DESKTOP_CONTAINER_PADDING,
  },
  besideSidebar: { marginHorizontal: DESKTOP_CONTAINER_PADDING - DESKTOP_SIDEBAR_PADDING },
});
