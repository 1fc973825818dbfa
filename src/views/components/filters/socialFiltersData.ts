/*
 * Lists the options of the social filter in a fixed order, each with the value to store, a text
 * key and an icon. The type rejects a value that `SocialFilter` does not have, but does not notice
 * when one is left out.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Eye from 'lucide-react-native/icons/eye';
import Heart from 'lucide-react-native/icons/heart';
import Hourglass from 'lucide-react-native/icons/hourglass';
import Star from 'lucide-react-native/icons/star';
import type { SocialFilter } from '#/models/lessons/lessonEnums';
import { lineIcon } from '../icons/icon';
import { SessionIndicatorIcon } from '../icons/SessionIndicatorIcon';
import type { FilterOption } from './filterOption';

/**
 * The chooser's title and "all" text for this filter are not in this group, but under
 * `catalog.filterModal.sort`.
 */
const TEXTS = 'global-user:catalog.filterBar';

/** The options of the "social" filter, which the learner knows as "Sort". */
export const LESSON_SOCIAL_FILTERS_LIST: readonly FilterOption<SocialFilter>[] = [
  { value: 'top-rated', labelKey: `${TEXTS}.topRated`, Icon: lineIcon(Star) },
  { value: 'most-viewed', labelKey: `${TEXTS}.mostViewed`, Icon: lineIcon(Eye) },
  { value: 'achieved', labelKey: `${TEXTS}.achieved`, Icon: lineIcon(CircleCheck) },
  { value: 'active', labelKey: `${TEXTS}.active`, Icon: lineIcon(Hourglass) },
  { value: 'favorite', labelKey: `${TEXTS}.favorite`, Icon: lineIcon(Heart) },
  { value: 'incoming-sessions', labelKey: `${TEXTS}.incomingSessions`, Icon: SessionIndicatorIcon },
];
