import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { UserNotification } from '#/models/notifications/userNotification';
import type { LoadingStatus } from '#/models/types';
import { DiscussionBubbleIcon } from '#/views/components/icons/DiscussionBubbleIcon';
import { EmptyList } from '#/views/components/lists/EmptyList';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { Text } from '#/views/components/text/Text';
import { bodyText, lightGrey } from '#/views/components/theme/palette';
import { NotificationItem } from './NotificationItem';

type Props = {
  notifs: readonly UserNotification[];
  status: LoadingStatus;
  design: Design;
  onItemPress: (notif: UserNotification) => void;
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

export function NotificationList({ notifs, status, design, onItemPress, onRetry, itemStyle, ...list }: Props) {
  const t = useTranslation();
  return (
    <UniversalFlatlist
      {...list}
      data={notifs}
      keyExtractor={({ _id }) => _id}
      bounces={false}
      windowSize={5}
      ListEmptyComponent={
        <View>
          <EmptyList status={status ?? 'loading'} onRetry={onRetry}>
            <View style={styles.empty}>
              <DiscussionBubbleIcon fill={design.mainColor} style={styles.icon} />
              <Text style={styles.text}>{t('global-user:menu-bar.forum.empty')}</Text>
            </View>
          </EmptyList>
        </View>
      }
      renderItem={({ item, index }) => (
        <NotificationItem
          notif={item}
          design={design}
          onPress={onItemPress}
          style={[index > 0 && styles.following, itemStyle]}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  following: { borderTopWidth: 1, borderColor: lightGrey },
  empty: { alignItems: 'center', gap: 15, paddingVertical: 36 },
  icon: { width: 50, height: 50 },
  text: { width: 220, fontSize: 15, textAlign: 'center', color: bodyText },
});
