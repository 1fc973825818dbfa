/*
 * Holds two tables about lesson types: one with the icon and text for a lesson's card, one that
 * groups the types into the options of a filter. The filter merges what the card can tell apart:
 * `digital` and `digital-mobile` have different icons on a card, but are one option.
 */
import Monitor from 'lucide-react-native/icons/monitor';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Users from 'lucide-react-native/icons/users';
import Video from 'lucide-react-native/icons/video';
import Zap from 'lucide-react-native/icons/zap';
import type { TextKey } from '#/i18n/translate';
import { LESSON_TYPES_FILTERS } from '#/models/filters/filterKeys';
import type { LessonType } from '#/models/lessons/lessonEnums';
import { type IconComponent, lineIcon } from '../icons/icon';
import type { FilterOption } from './filterOption';

const TEXTS = 'global-user:lessonTypes.filter';

/**
 * These icons serve both tables. They are built once, at module level: an icon built during a
 * render could be a new component type each time, which React would mount anew.
 */
const MobileIcon = lineIcon(Smartphone);
const MicrolearningIcon = lineIcon(Zap);
const OnsiteIcon = lineIcon(Users);
const VirtualClassroomIcon = lineIcon(Video);

/** The line of a lesson's card that tells its type. A live lesson has none. */
export const LESSON_TYPES_DATA: Readonly<Partial<Record<LessonType, { Icon: IconComponent; label: TextKey }>>> = {
  digital: { Icon: lineIcon(Monitor), label: `${TEXTS}.digital` },
  'digital-mobile': { Icon: MobileIcon, label: `${TEXTS}.digital` },
  'digital-microlearning': { Icon: MicrolearningIcon, label: `${TEXTS}.microlearning` },
  'digital-kelvora': { Icon: lineIcon(Sparkles), label: `${TEXTS}.microlearning` },
  onsite: { Icon: OnsiteIcon, label: `${TEXTS}.onsite` },
  'virtual-classroom': { Icon: VirtualClassroomIcon, label: `${TEXTS}.virtualClassroom` },
};

/**
 * The value is a whole list, so one choice can stand for several types. It is `readonly` because
 * the table below is `as const`, whose arrays do not fit a mutable type.
 */
type LessonTypesOption = FilterOption<readonly LessonType[]>;

/** The options of the "types" filter. Store an option's own `value`: a copy would not count as chosen. */
export const LESSON_TYPES_DESKTOP_FILTER_DATA = {
  [LESSON_TYPES_FILTERS.DIGITAL]: {
    value: ['digital', 'digital-mobile'],
    Icon: MobileIcon,
    labelKey: `${TEXTS}.digital`,
  },
  [LESSON_TYPES_FILTERS.MICROLEARNING]: {
    value: ['digital-kelvora', 'digital-microlearning'],
    Icon: MicrolearningIcon,
    labelKey: `${TEXTS}.microlearning`,
  },
  [LESSON_TYPES_FILTERS.ONSITE]: { value: ['onsite'], Icon: OnsiteIcon, labelKey: `${TEXTS}.onsite` },
  [LESSON_TYPES_FILTERS.VIRTUAL_CLASSROOM]: {
    value: ['virtual-classroom'],
    Icon: VirtualClassroomIcon,
    labelKey: `${TEXTS}.virtualClassroom`,
  },
} as const satisfies Record<string, LessonTypesOption>;

/**
 * Holds the table's own option objects, not copies, so a `value` taken from the table is identical
 * to the one in this list and counts as chosen.
 */
export const LESSON_TYPES_DESKTOP_FILTERS_LIST: readonly LessonTypesOption[] = Object.values(
  LESSON_TYPES_DESKTOP_FILTER_DATA,
);
