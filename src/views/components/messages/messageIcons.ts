/*
 * Wraps Lucide icons with `lineIcon` once, when the module loads, so that messages, message boxes
 * and toasts share the same components and can tint them through `fill`.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Info from 'lucide-react-native/icons/info';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { lineIcon } from '../icons/icon';

export const InfoIcon = lineIcon(Info);
export const WarningIcon = lineIcon(TriangleAlert);
export const ErrorIcon = lineIcon(CircleX);
export const SuccessIcon = lineIcon(CircleCheck);
export const MessageBoxIcon = lineIcon(CircleAlert);
