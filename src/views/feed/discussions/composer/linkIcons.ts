/*
 * Gives each kind of linkable content its icon. The `Record` type makes the compiler ask for one
 * when a kind is added.
 */
import AtSign from 'lucide-react-native/icons/at-sign';
import BookOpen from 'lucide-react-native/icons/book-open';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import type { LinkableType } from '#/models/discussions/text/linkedContent';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';

export const LINK_ICONS: Record<LinkableType, IconComponent> = {
  lesson: lineIcon(BookOpen),
  tips: lineIcon(Lightbulb),
  user: lineIcon(AtSign),
};
