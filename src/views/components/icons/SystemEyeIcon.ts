import Eye from 'lucide-react-native/icons/eye';
import { black } from '../theme/palette';
import { lineIcon } from './icon';

export const SystemEyeIcon = lineIcon(Eye, { defaultFill: black });
