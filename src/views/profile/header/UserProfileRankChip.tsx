import Crown from 'lucide-react-native/icons/crown';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getProfileRanking } from '#/models/profile/selectors';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { kelvoraYellow500, lightGrey150, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

const CrownIcon = lineIcon(Crown, { defaultFill: white, solid: true });

export function UserProfileRankChip({ profileId }: { profileId: Id }) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const ranking = useAppSelector((state) => getProfileRanking(state, profileId));
  if (!ranking?.nbrOfUsers) return null;

  const place = `${ranking.rank ?? '-'} / ${ranking.nbrOfUsers}`;
  return (
    <View accessible role="img" aria-label={`${t('global-user:header.rankings')}: ${place}`} style={styles.chip}>
      <View style={styles.disc}>
        <CrownIcon style={styles.crown} />
      </View>
      <Text style={[styles.place, { color: mainColor }]}>{place}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 40,
    minWidth: 100,
    marginTop: 4,
    paddingLeft: 3,
    paddingRight: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: lightGrey150,
    backgroundColor: white,
  },
  disc: { padding: 7, borderRadius: 16, backgroundColor: kelvoraYellow500 },
  crown: { width: 18, height: 18 },
  place: { fontSize: 15, fontWeight: 'bold' },
});
