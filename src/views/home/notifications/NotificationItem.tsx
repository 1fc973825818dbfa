import dayjs from 'dayjs';
import AtSign from 'lucide-react-native/icons/at-sign';
import Bell from 'lucide-react-native/icons/bell';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import UserRound from 'lucide-react-native/icons/user-round';
import UsersRound from 'lucide-react-native/icons/users-round';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { alpha } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import { removeMarkdownFromCommentText } from '#/models/discussions/removeMarkdownFromCommentText';
import { toTime } from '#/models/helpers/dates';
import { decode } from '#/models/helpers/decode';
import {
  isCommentNotification,
  isDiscussionNotification,
  isManagerNotification,
  mentionsUser,
} from '#/models/notifications/notificationKinds';
import type { UserNotification } from '#/models/notifications/userNotification';
import { Touchable } from '#/views/components/buttons/Touchable';
import { ErrorBoundary } from '#/views/components/ErrorBoundary';
import { lineIcon } from '#/views/components/icons/icon';
import { RingImage } from '#/views/components/icons/RingImage';
import { ClampedText } from '#/views/components/text/ClampedText';
import { Text } from '#/views/components/text/Text';
import { bodyText, darkGrey300 } from '#/views/components/theme/palette';
import { DiscussionToggleWatcherBtn } from './DiscussionToggleWatcherBtn';

type Props = {
  notif: UserNotification;
  design: Design;
  onPress: (notif: UserNotification) => void;
  style?: StyleProp<ViewStyle>;
};

const SenderIcon = lineIcon(UserRound);
const ManagerIcon = lineIcon(UsersRound);
const DiscussionIcon = lineIcon(MessagesSquare);
const MentionIcon = lineIcon(AtSign);
const DefaultIcon = lineIcon(Bell);

export function NotificationItem({ notif, design, onPress, style }: Props) {
  const Icon = getIcon(notif);
  const time = toTime(notif.creationDate);
  const discussionId = isCommentNotification(notif) && notif.data?._discussionId;
  return (
    <ErrorBoundary>
      <View style={[styles.row, style]}>
        <Touchable onPress={() => onPress(notif)} style={styles.button}>
          <View style={[styles.disc, { backgroundColor: alpha(design.mainColor, 0.08) }]}>
            <Icon fill={design.mainColor} style={styles.icon} />
          </View>
          <View style={styles.texts}>
            {Number.isFinite(time) && <Text style={styles.date}>{dayjs(time).format('DD/MM/YYYY | HH[h]mm')}</Text>}
            <Body notif={notif} mainColor={design.mainColor} />
          </View>
        </Touchable>
        {!!discussionId && <DiscussionToggleWatcherBtn discussionId={discussionId} design={design} />}
      </View>
    </ErrorBoundary>
  );
}

function Body({ notif, mainColor }: { notif: UserNotification; mainColor: string }) {
  if (isManagerNotification(notif)) {
    return (
      <>
        <Text style={[styles.text, styles.title]}>{notif.title}</Text>
        <Text style={[styles.text, styles.small]}>{notif.body}</Text>
      </>
    );
  }
  if (!isDiscussionNotification(notif)) return <Text style={styles.text}>{decode(notif.body)}</Text>;
  return (
    <View style={styles.discussion}>
      <ClampedText numberOfLines={2} lineHeight={16} style={[styles.text, styles.title, { color: mainColor }]}>
        {removeMarkdownFromCommentText(notif.title)}
      </ClampedText>
      <ClampedText numberOfLines={3} lineHeight={14} style={[styles.text, styles.comment]}>
        {removeMarkdownFromCommentText(notif.body)}
      </ClampedText>
    </View>
  );
}

function getIcon(notif: UserNotification) {
  if (notif.data?.battleId) return RingImage;
  if (notif.data?.senderId) return SenderIcon;
  if (isManagerNotification(notif)) return ManagerIcon;
  if (isDiscussionNotification(notif)) return DiscussionIcon;
  return mentionsUser(notif) ? MentionIcon : DefaultIcon;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 20, paddingVertical: 10 },
  disc: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center', borderRadius: 25 },
  icon: { width: 22, height: 22 },
  texts: { flex: 1, gap: 6 },
  date: { fontSize: 12, color: darkGrey300 },
  text: { fontSize: 13, color: bodyText },
  title: { fontWeight: 'bold' },
  small: { fontSize: 12 },
  discussion: { gap: 3 },
  comment: { letterSpacing: -0.1 },
});
