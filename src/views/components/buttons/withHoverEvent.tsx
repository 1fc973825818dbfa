/*
 * Tracks the pointer over a wrapping view and hands the result down as `isHover`, by cloning the
 * view's direct children. The component made by `withHoverEvent` decides on each render whether
 * that view is there at all; without it, the wrapped component gets no `isHover` from here.
 */
import { Children, type ComponentType, cloneElement, isValidElement, useState } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { useTimeout } from '../hooks/useTimeout';
import { canUseHover } from '../theme/browserFlags';

export type HoverProps = {
  isHover?: boolean;
  /** Keeps `isHover` for a while after the pointer has left. */
  disappearDelay?: boolean | number;
};

const DISAPPEAR_DELAY_MS = 2200;

/** Tells a component by `isHover` that the pointer is over it, where hover effects are on. */
export function withHoverEvent<Props extends HoverProps>(
  Component: ComponentType<Props>,
  options: { style?: StyleProp<ViewStyle> } = {},
) {
  return function WithHoverEvent({ disableHover, ...props }: Props & { disableHover?: boolean }) {
    const content = <Component {...(props as Props)} />;
    return canUseHover && !disableHover ? <HoverView style={options.style}>{content}</HoverView> : content;
  };
}

export function HoverView({ children, ...props }: ViewProps) {
  const [isHover, setIsHover] = useState<boolean>();
  const { startTimeout, stopTimeout } = useTimeout(DISAPPEAR_DELAY_MS);
  // Looks at the direct children only, as these are the ones that get `isHover`; one that asks to
  // linger makes the whole view linger.
  const lingers = Children.toArray(children).some(
    (child) => isValidElement<HoverProps>(child) && child.props.disappearDelay,
  );

  const enter = () => {
    // A pointer that comes back during the delay calls off the pending end, or `isHover` would
    // turn false under it.
    stopTimeout();
    setIsHover(true);
  };
  const leave = () => (lingers ? startTimeout(() => setIsHover(false)) : setIsHover(false));

  return (
    <View {...props} onPointerEnter={enter} onPointerLeave={leave}>
      {Children.map(children, (child) =>
        isValidElement<HoverProps>(child) ? cloneElement(child, { isHover }) : child,
      )}
    </View>
  );
}
