import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import { lineIcon } from '#/views/components/icons/icon';
import { black } from '../theme/palette';

export const MessageIcon = lineIcon(MessageSquareText, { defaultFill: black });
