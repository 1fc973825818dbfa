import { useEffect, useSyncExternalStore } from 'react';
import { Animated, type ColorValue, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BehaviorSubject } from 'rxjs';

type Shade = { readonly color: ColorValue; readonly opacity?: Animated.Value };

const shades = new BehaviorSubject<readonly Shade[]>([]);

/**
 * Screens and modals end at the safe area: beyond it, behind the system's bars, the window is white. For as long as the
 * caller is mounted, this lays a colour over that too. It does nothing without one.
 */
export function useWindowEdges(color: ColorValue | undefined, opacity?: Animated.Value) {
  useEffect(() => {
    if (!color) return;
    const shade = { color, opacity };
    shades.next([...shades.value, shade]);
    return () => shades.next(shades.value.filter((other) => other !== shade));
  }, [color, opacity]);
}

/** Stands outside the safe area. */
export function WindowEdges() {
  const { top, right, bottom, left } = useSafeAreaInsets();
  const shown = useSyncExternalStore(subscribe, () => shades.value);
  const edges = [
    { top: 0, left: 0, right: 0, height: top },
    { bottom: 0, left: 0, right: 0, height: bottom },
    { top, bottom, left: 0, width: left },
    { top, bottom, right: 0, width: right },
  ].filter(({ height, width }) => height || width);

  return shown.flatMap(({ color, opacity }, index) =>
    edges.map((edge) => (
      <Animated.View
        key={`${index} ${Object.keys(edge)}`}
        style={[styles.edge, edge, { backgroundColor: color }, opacity && { opacity }]}
      />
    )),
  );
}

function subscribe(onChange: () => void) {
  const subscription = shades.subscribe(onChange);
  return () => subscription.unsubscribe();
}

const styles = StyleSheet.create({ edge: { position: 'absolute', pointerEvents: 'none' } });
