import BookOpen from 'lucide-react-native/icons/book-open';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import Users from 'lucide-react-native/icons/users';
import { lineIcon } from '#/views/components/icons/icon';

export const PeopleIcon = lineIcon(Users);
export const TipsIcon = lineIcon(Lightbulb);
export const CapsuleIcon = lineIcon(BookOpen);
