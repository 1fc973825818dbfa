import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { canUserChangeProfileAlias } from '#/models/app-context/memberOptions';
import { getInterfaceLocale } from '#/models/language/selectors';
import {
  getFormatedProfileLastConnection,
  getProfileAlias,
  getProfileEntityGroupAndDepartment,
} from '#/models/profile/profileFields';
import { useAppSelector } from '#/store/hooks';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, darkGrey400, darkGrey500, neutral00 } from '#/views/components/theme/palette';
import type { ProfileProps } from '../page/profilePageProps';
import { UserProfileEditableAlias } from './UserProfileEditableAlias';
import { UserProfileRankChip } from './UserProfileRankChip';

type Props = ProfileProps & { isCentred?: boolean; style?: StyleProp<ViewStyle> };

/** Who the user is: the name, their place in the organisation, their last visit and their rank. */
export function ProfileIdentity({ profileId, profile, isOwnUserProfile, isLoading, isCentred, style }: Props) {
  const t = useTranslation();
  const canChangeAlias = useAppSelector(canUserChangeProfileAlias);
  const locale = useAppSelector(getInterfaceLocale) ?? 'en';
  const column = [styles.column, isCentred && styles.centred, style];

  if (isLoading) {
    return (
      <View style={column}>
        {PLACEHOLDERS.map((shape) => (
          <View key={shape.width} style={[styles.placeholder, shape]} />
        ))}
      </View>
    );
  }

  const alias = getProfileAlias(profile);
  const organisation = getProfileEntityGroupAndDepartment(profile);
  const lastConnection = getFormatedProfileLastConnection(profile, locale);
  const alignment = isCentred && styles.centredText;
  return (
    <View style={column}>
      {alias ? (
        <Text role="heading" style={[styles.alias, alignment]}>
          {alias}
        </Text>
      ) : null}
      {isOwnUserProfile && canChangeAlias && <UserProfileEditableAlias alias={alias} />}
      {organisation ? <Text style={[styles.organisation, alignment]}>{organisation}</Text> : null}
      {lastConnection ? (
        <Text style={[styles.lastConnection, alignment]}>
          {t('global-user:userProfile.lastConnection', { lastConnection })}
        </Text>
      ) : null}
      <UserProfileRankChip profileId={profileId} />
    </View>
  );
}

const PLACEHOLDERS = [
  { width: 220, height: 22 },
  { width: 180, height: 14 },
  { width: 150, height: 40 },
];

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: 8 },
  centred: { alignItems: 'center' },
  centredText: { textAlign: 'center' },
  placeholder: { borderRadius: 20, backgroundColor: neutral00 },
  alias: { maxWidth: '100%', fontSize: 22, fontWeight: 'bold', color: darkGrey500 },
  organisation: { fontSize: 15, color: darkGrey400 },
  lastConnection: { fontSize: 13, color: darkGrey300 },
});
