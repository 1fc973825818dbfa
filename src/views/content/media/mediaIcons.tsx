/*
 * Gathers the icons of the media controls. Most are lucide icons passed through `lineIcon`, while
 * the two ten-second jumps are drawn here by one shared component that differs only in its arrow.
 */
import Maximize from 'lucide-react-native/icons/maximize';
import Minimize from 'lucide-react-native/icons/minimize';
import Pause from 'lucide-react-native/icons/pause';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import Square from 'lucide-react-native/icons/square';
import Volume2 from 'lucide-react-native/icons/volume-2';
import VolumeX from 'lucide-react-native/icons/volume-x';
import Svg, { G, Path, Rect } from 'react-native-svg';
import { IconBox, type IconProps, lineIcon } from '#/views/components/icons/icon';
import { bodyText, white } from '#/views/components/theme/palette';

export const PauseIcon = lineIcon(Pause, { solid: true, strokeWidth: 1 });
export const SoundIcon = lineIcon(Volume2);
export const MutedIcon = lineIcon(VolumeX);
export const StopIcon = lineIcon(Square, { solid: true, strokeWidth: 1 });
/**
 * This one has white as its default colour; the other `lineIcon` calls here name none.
 */
export const ReplayIcon = lineIcon(RotateCcw, { defaultFill: white });
export const FullScreenIcon = lineIcon(Maximize);
export const CollapseIcon = lineIcon(Minimize);

export const BackTenIcon = (props: IconProps) => <TenSeconds {...props} />;
/**
 * `isForward` comes after the spread, so it wins over anything in the props.
 */
export const ForwardTenIcon = (props: IconProps) => <TenSeconds {...props} isForward />;

/**
 * The forward arrow is the backward one mirrored in the 24-wide box: it starts at x = 22 instead
 * of 2, and its arc has the sweep flag 1 instead of 0. The digits 1 and 0 are shared and not
 * mirrored, so they stay readable.
 */
function TenSeconds({ fill = bodyText, style, isForward }: IconProps & { isForward?: boolean }) {
  return (
    <IconBox isLine style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 24 24">
        <G fill="none" stroke={fill} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
          <Path
            d={isForward ? 'M22 12a10 10 0 1 1-2.9-7.1L21 7m0-4.5V7h-4.5' : 'M2 12a10 10 0 1 0 2.9-7.1L3 7m0-4.5V7h4.5'}
          />
          <Path d="M7.8 10.2 9.4 9v6.5" />
          <Rect x={12.2} y={9} width={4} height={6.5} rx={2} />
        </G>
      </Svg>
    </IconBox>
  );
}
