import Search from 'lucide-react-native/icons/search';
import { lineIcon } from './icon';

export const NavSearchIcon = lineIcon(Search);
