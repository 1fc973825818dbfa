/*
 * Wraps single Lucide icons, each imported from its own path, into icon components. The wrapping
 * happens once at module load, so screens that import them share the same component types.
 */
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import Check from 'lucide-react-native/icons/check';
import Gauge from 'lucide-react-native/icons/gauge';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import UserRound from 'lucide-react-native/icons/user-round';
import { lineIcon } from '#/views/components/icons/icon';

export const CapsuleIcon = lineIcon(GraduationCap);
/**
 * A thicker stroke than its neighbours, which keep the default of `lineIcon`.
 */
export const CheckIcon = lineIcon(Check, { strokeWidth: 3 });
export const ExpiryIcon = lineIcon(CalendarClock);
export const RateIcon = lineIcon(Gauge);
export const UserIcon = lineIcon(UserRound);
