import { cloneElement, type ReactElement } from 'react';
import { RefreshControl, type ScrollViewProps } from 'react-native';
import type { Design } from '#/models/design/design';

export type PullToRefreshProps = {
  design: Design;
  isDisabled?: boolean;
  /** Nothing shows of it. What it holds stays the same views. */
  isOff?: boolean;
  isRefreshing: boolean;
  onRefresh: () => void;
  /** The height of what lies over the top of the scroll view. */
  topOffset?: number;
  children: ReactElement<ScrollViewProps>;
};

/** Gives a scroll view the system's pull to refresh, for which ios must let it bounce at its top. */
export function PullToRefreshView({
  design,
  isDisabled,
  isOff,
  isRefreshing,
  onRefresh,
  topOffset,
  children,
}: PullToRefreshProps) {
  const isEnabled = !isDisabled && !isOff;
  return cloneElement(children, {
    bounces: isEnabled,
    refreshControl: (
      <RefreshControl
        enabled={isEnabled}
        refreshing={isRefreshing && !isOff}
        onRefresh={onRefresh}
        progressViewOffset={topOffset}
        colors={[design.mainColor]}
        tintColor={design.mainColor}
      />
    ),
  });
}
