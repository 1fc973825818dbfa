import { createContext, type ReactNode, useState } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { UNSCROLLABLE } from '#/platform/browser/pagerStyle';
import { Inert } from '#/platform/input/Inert';

type Props<Item> = {
  items: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  renderSlide: (item: Item, index: number) => ReactNode;
  index: number;
  /** The learner has swiped to another slide. */
  onSnap: (index: number) => void;
  swipeEnabled: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Lets a slide hold its carousel still while something in it is dragged: a device's pager would take the finger. */
export const HoldCarouselContext = createContext<(isHeld: boolean) => void>(() => {});

/** Slides side by side, each as wide as the carousel. All stay mounted; only the one in view can be reached. */
export function SlideCarousel<Item>({ items, keyOf, renderSlide, index, onSnap, swipeEnabled, style }: Props<Item>) {
  const [isHeld, setIsHeld] = useState(false);
  const routes = items.map((item, position) => ({ key: keyOf(item, position), item, position }));
  return (
    <HoldCarouselContext value={setIsHeld}>
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={onSnap}
        renderTabBar={() => null}
        renderScene={({ route }) => (
          <Inert when={route.position !== index}>{renderSlide(route.item, route.position)}</Inert>
        )}
        swipeEnabled={swipeEnabled && !isHeld}
        // In a browser, a slide under way would end where it was bound for before the window changed its size.
        animationEnabled={Platform.OS !== 'web'}
        keyboardDismissMode="on-drag"
        overScrollMode="never"
        style={[UNSCROLLABLE, style]}
      />
    </HoldCarouselContext>
  );
}
