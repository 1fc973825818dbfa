import { useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

/** Scrolls content that has no control of its own: when it overflows, the keyboard can stop on it. */
export function ReadingScrollView({ style, contentContainerStyle, ...props }: ScrollViewProps) {
  const [height, setHeight] = useState(Number.POSITIVE_INFINITY);
  const [contentHeight, setContentHeight] = useState(0);

  return (
    <ScrollView
      {...props}
      tabIndex={contentHeight > height + 1 ? 0 : undefined}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_, next) => setContentHeight(next)}
      style={[styles.scroll, style]}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
}

const styles = StyleSheet.create({ scroll: { flex: 1, outlineOffset: -2 }, content: { flexGrow: 1 } });
