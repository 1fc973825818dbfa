import type { ViewStyle } from 'react-native';

/** For a row of cards on a page that keeps `side` free: the row runs through it, to the edges of the window. */
export const toEdges = (side: number) => ({
  style: { marginHorizontal: -side } satisfies ViewStyle,
  contentContainerStyle: { paddingHorizontal: side } satisfies ViewStyle,
});
