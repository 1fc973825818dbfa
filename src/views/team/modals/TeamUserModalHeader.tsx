import { StyleSheet, View } from 'react-native';
import type { ManagedUser } from '#/models/manager/managedUser';
import type { IconComponent } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { lightGrey200, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { UserIcon } from '../teamIcons';
import { CloseCross } from './CloseCross';

type Props = { title: string; user?: ManagedUser; Icon?: IconComponent; onClose: () => void };

export function TeamUserModalHeader({ title, user, Icon, onClose }: Props) {
  const { mainColor, mainColorText } = useDesign();
  return (
    <View style={styles.header}>
      <View style={styles.badge}>
        {user ? (
          <ProfilePicture profile={user} size={48} fallbackToAvatar />
        ) : (
          <View style={styles.nobody}>
            <UserIcon fill={white} />
          </View>
        )}
      </View>
      <View style={[styles.bar, { backgroundColor: mainColor }]}>
        <Text role="heading" numberOfLines={1} style={[styles.title, { color: mainColorText }]}>
          {title}
        </Text>
        {Icon && <Icon fill={mainColorText} style={styles.icon} />}
      </View>
      <CloseCross onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10, paddingLeft: 16, paddingRight: 4 },
  badge: { zIndex: 1, padding: 4, borderRadius: 28, backgroundColor: white },
  nobody: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: lightGrey200,
  },
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 32,
    marginLeft: -28,
    paddingLeft: 38,
    paddingRight: 12,
    borderRadius: 16,
  },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold' },
  icon: { width: 16, height: 16 },
});
