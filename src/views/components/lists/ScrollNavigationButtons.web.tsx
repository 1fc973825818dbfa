/*
 * Lays an arrow button over one side of a horizontal list while a mouse is on it. Pointer moves
 * choose the side, and a press scrolls by one visible width. The scroll position is read from the
 * list's DOM node each time, so the only state kept here is which arrow shows.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { type PointerEvent, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { Touchable } from '../buttons/Touchable';
import { white } from '../theme/palette';
import type { ScrollNavigationButtonsProps } from './ScrollNavigationButtons';

type Direction = 'left' | 'right' | 'none';

export function ScrollNavigationButtons({ childRef, buttonsStyle, children }: ScrollNavigationButtonsProps) {
  const t = useTranslation();
  const isLarge = useAppSelector(isLargeScreen);
  const [direction, setDirection] = useState<Direction>('none');
  // Below the hooks, so that their order holds when the screen changes size.
  if (!isLarge) return children;

  const getScroller = (): HTMLElement | undefined => childRef.current?.getScrollableNode();
  const hide = () => setDirection('none');

  const follow = ({ nativeEvent }: PointerEvent) => {
    const scroller = getScroller();
    if (!scroller || nativeEvent.pointerType !== 'mouse') return;
    const { left, width } = scroller.getBoundingClientRect();
    // The nearer half wins: in a list starting at 100 and 800 wide, a pointer at 300 is 200 in,
    // less than 400, so "left".
    const side = nativeEvent.clientX - left < width / 2 ? 'left' : 'right';
    // Scroll positions can be fractions, so a rest of less than one pixel counts as the end.
    setDirection(roomTowards(side, scroller) >= 1 ? side : 'none');
  };

  const turnPage = () => {
    const scroller = getScroller();
    if (!scroller) return;
    // Measured before scrolling, while the position is still the old one. If a page or less
    // remains, this press reaches the end and the arrow goes at once.
    if (roomTowards(direction, scroller) <= scroller.clientWidth) hide();
    scroller.scrollBy({ left: (direction === 'left' ? -1 : 1) * scroller.clientWidth, behavior: 'smooth' });
  };

  const Arrow = direction === 'left' ? ChevronLeft : ChevronRight;
  // Only a press on the content hides the arrow. The button lies outside that inner view, or
  // pressing it would remove it before its press is complete.
  return (
    <View onPointerMove={follow} onPointerLeave={hide}>
      <View onPointerDown={hide}>{children}</View>
      {direction !== 'none' && (
        <Touchable
          aria-label={t(direction === 'left' ? 'global-user:back' : 'global-user:next')}
          onPress={turnPage}
          style={[styles.button, styles[direction], buttonsStyle]}
        >
          <Arrow size={40} color={white} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * With 2000 of content, 800 visible and 400 scrolled, there is 400 to the left and 2000 - 800 -
 * 400 = 800 to the right.
 */
const roomTowards = (direction: Direction, { scrollLeft, scrollWidth, clientWidth }: HTMLElement) =>
  direction === 'left' ? scrollLeft : scrollWidth - clientWidth - scrollLeft;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: 40,
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  left: { left: 0 },
  right: { right: 0 },
});
