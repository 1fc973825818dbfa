import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isSharedDevice } from '#/models/app-context/sharedDevice';
import { alpha } from '#/models/design/colors';
import { getDesign } from '#/models/design/selectors';
import { isNumber, isText } from '#/models/helpers/shapes';
import { goToDrawerOwnProfile } from '#/navigation/actions/drawer';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { DisconnectButton } from '#/views/components/user/DisconnectButton';
import { ProfileInfosMenuTop } from './ProfileInfosMenuTop';

const ArrowIcon = lineIcon(ChevronRight, { strokeWidth: 4 });

const FIELDS_SHOWN_ELSEWHERE = ['alias', 'img', 'thumbnail_url'];

export function SideMenuProfileHeader() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const profile = useAppSelector((state) => state.userProfile);
  const design = useAppSelector(getDesign);
  const sharedDeviceOn = useAppSelector(isSharedDevice);
  const { mainColor: color, mainColorText } = design;
  const fields = Object.entries(profile.fields ?? {}).filter(
    ([name, value]) => !FIELDS_SHOWN_ELSEWHERE.includes(name) && (isText(value) || isNumber(value)),
  );

  return (
    <View style={[styles.header, { backgroundColor: alpha(color, 0.15) }]}>
      <View style={styles.infos}>
        <ProfileInfosMenuTop profile={profile} design={design} imageSize={100} />
        {fields.map(([name, value]) => (
          <Text key={name} numberOfLines={1} style={[styles.field, { color }]}>
            {String(value)}
          </Text>
        ))}
      </View>
      <View style={styles.row}>
        {!!profile.email && (
          <Text numberOfLines={1} style={[styles.email, { color }]}>
            {profile.email}
          </Text>
        )}
        <RoundedButton
          text={t('global-user:profile.goToProfile')}
          bgColor={color}
          textColor={mainColorText}
          Icon={ArrowIcon}
          iconPosition="right"
          iconStyle={styles.arrow}
          textStyle={styles.buttonText}
          btnStyle={styles.button}
          onPress={() => dispatch(goToDrawerOwnProfile())}
        />
      </View>
      {sharedDeviceOn && <DisconnectButton textColor={color} bgColor={mainColorText} btnStyle={styles.logout} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { padding: 16, alignItems: 'center' },
  infos: { width: '100%', marginBottom: 16 },
  field: { fontSize: 12, lineHeight: 15 },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  email: { flexShrink: 1, lineHeight: 20 },
  button: { height: 23, maxWidth: 140, gap: 3 },
  buttonText: { fontSize: 11, fontWeight: 'bold' },
  arrow: { width: 10, height: 10 },
  logout: { marginTop: 8, paddingHorizontal: 20 },
});
