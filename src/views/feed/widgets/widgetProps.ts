import type { StyleProp, ViewStyle } from 'react-native';
import type { TimelineAction } from '#/models/feed/timelineAction';
import type { Id } from '#/models/types';

/** What the feed gives each of its cards. */
export type WidgetProps = {
  action: TimelineAction;
  timelineActionCommonId: string | undefined;
  /** The learner's own tip, which the server has not announced yet. */
  isVirtual: boolean;
  isLarge: boolean;
  style?: StyleProp<ViewStyle>;
  /** Shows who has reacted to the tip. */
  onMoodsIconsPress: (tipId: Id | undefined) => void;
};
