import type { ReactNode } from 'react';
import { type PointerEvent, StyleSheet, View } from 'react-native';

type Props = {
  /** True with every move of a mouse, false when it leaves. Never on a device. */
  onHover: (isOver: boolean) => void;
  children: ReactNode;
};

export function MouseHoverArea({ onHover, children }: Props) {
  const isMouse = ({ nativeEvent }: PointerEvent) => nativeEvent.pointerType === 'mouse';
  return (
    <View
      style={StyleSheet.absoluteFill}
      onPointerEnter={(event) => isMouse(event) && onHover(true)}
      onPointerMove={(event) => isMouse(event) && onHover(true)}
      onPointerLeave={(event) => isMouse(event) && onHover(false)}
    >
      {children}
    </View>
  );
}
