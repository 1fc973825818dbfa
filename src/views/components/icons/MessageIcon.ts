import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import { lineIcon } from '#/views/components/icons/icon';

export const MessageIcon = lineIcon(MessageSquareText, { defaultFill: '#000' });
