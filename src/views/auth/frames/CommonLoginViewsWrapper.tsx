import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { WrapperLarge, type WrapperLargeProps } from './WrapperLarge';
import { WrapperSmall, type WrapperSmallProps } from './WrapperSmall';

/** The frame of the login and validation screens, in the layout of this window. */
export function CommonLoginViewsWrapper(props: WrapperLargeProps & WrapperSmallProps) {
  return useAppSelector(isLargeScreen) ? <WrapperLarge {...props} /> : <WrapperSmall {...props} />;
}
