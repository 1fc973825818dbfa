import Check from 'lucide-react-native/icons/check';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Clock from 'lucide-react-native/icons/clock';
import Lock from 'lucide-react-native/icons/lock';
import ScanQrCode from 'lucide-react-native/icons/scan-qr-code';
import Star from 'lucide-react-native/icons/star';
import Swords from 'lucide-react-native/icons/swords';
import Trophy from 'lucide-react-native/icons/trophy';
import { lineIcon } from '#/views/components/icons/icon';

export const BattleIcon = lineIcon(Swords);
export const CodeActivationIcon = lineIcon(ScanQrCode);
export const DurationIcon = lineIcon(Clock);
export const LockedContentIcon = lineIcon(Lock, { strokeWidth: 1.5 });
export const OpenIcon = lineIcon(ChevronRight, { strokeWidth: 3 });
export const PointsIcon = lineIcon(Trophy, { strokeWidth: 2.5 });
export const RatingIcon = lineIcon(Star, { solid: true });
export const EmptyStarIcon = lineIcon(Star, { solid: true, isEmpty: true });
export const SuccessIcon = lineIcon(Check, { strokeWidth: 3 });
