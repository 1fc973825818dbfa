import { type ReactNode, useEffect, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';
import { isIE } from '#/platform/browser/isIE';
import { Inert } from '#/platform/input/Inert';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { useLayout } from '#/views/components/hooks/useLayout';
import { useDesign } from '#/views/components/theme/useDesign';

type Props = {
  pages: readonly { title: string; content: ReactNode }[];
  index: number;
  onIndexChange: (index: number) => void;
};

/** Pages to swipe through, over their dots. A page that joins later leaves those before it as they are. */
export function FinishPager(props: Props) {
  const { pages, index, onIndexChange } = props;
  const { mainColorText } = useDesign();
  return (
    <>
      {isIE() ? pages[index]?.content : <Carousel {...props} />}
      <View style={styles.dots}>
        {pages.length > 1 &&
          pages.map(({ title }, page) => (
            <Touchable
              key={title}
              aria-label={title}
              {...toggleState(page === index)}
              onPress={() => onIndexChange(page)}
              style={styles.dotButton}
            >
              <View style={[styles.dot, { backgroundColor: mainColorText }, page !== index && styles.otherDot]} />
            </Touchable>
          ))}
      </View>
    </>
  );
}

function Carousel({ pages, index, onIndexChange }: Props) {
  const { width, height, onLayout } = useLayout();
  const scroller = useRef<ScrollView>(null);
  const shown = useRef({ page: index, width });

  useEffect(() => {
    const isResized = shown.current.width !== width;
    if (isResized || shown.current.page !== index) {
      scroller.current?.scrollTo({ x: index * width, animated: !isResized });
    }
    shown.current.width = width;
  }, [index, width]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = Math.round(nativeEvent.contentOffset.x / width);
    // While the window changes its size, the offset tells nothing of the page.
    if (Math.abs(nativeEvent.layoutMeasurement.width - width) > 1 || page === shown.current.page) return;
    shown.current.page = page;
    onIndexChange(page);
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      scrollEnabled={pages.length > 1}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onLayout={onLayout}
      onScroll={follow}
      style={styles.carousel}
    >
      {width > 0 &&
        pages.map(({ title, content }, page) => (
          <View key={title} style={{ width, height }}>
            <Inert when={page !== index}>{content}</Inert>
          </View>
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  carousel: { flex: 1 },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  dotButton: { padding: 9 },
  dot: { width: 15, height: 15, borderRadius: 7.5 },
  otherDot: { opacity: 0.4, transform: [{ scale: 0.8 }] },
});
