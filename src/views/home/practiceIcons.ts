/*
 * Wraps two Lucide icons with `lineIcon`, ready for the sidebar's action buttons.
 */
import Brain from 'lucide-react-native/icons/brain';
import Timer from 'lucide-react-native/icons/timer';
import { lineIcon } from '#/views/components/icons/icon';

export const SprintIcon = lineIcon(Timer);
export const MemorizeIcon = lineIcon(Brain);
