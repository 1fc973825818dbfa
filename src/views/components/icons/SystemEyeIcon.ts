import Eye from 'lucide-react-native/icons/eye';
import { lineIcon } from './icon';

export const SystemEyeIcon = lineIcon(Eye, { defaultFill: '#000' });
