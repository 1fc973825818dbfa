import Star from 'lucide-react-native/icons/star';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { PortalProps } from '#/models/portals/portalProps';
import { getFavoritePlaylistTrack } from '#/models/tracks/selectors';
import type { Track } from '#/models/tracks/track';
import { getNbrOfLessonsInTrack } from '#/models/tracks/trackContent';
import { addLessonToFavorites } from '#/services/lessons/favoriteActions';
import { toastFailure } from '#/services/toasts/toastOnFailure';
import { fetchUserPlaylistTracksSinceLastTime } from '#/services/tracks/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { RisingCard } from '#/views/components/modals/RisingCard';
import { RISING_CARD, useModalTransition } from '#/views/components/modals/useModalTransition';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey200, darkGrey500, kelvoraYellow500, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

const FavoritesIcon = lineIcon(Star, { solid: true });

export function AddToPlaylistModal({ lesson, onClose }: PortalProps['add-to-playlist']) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const favorites = useAppSelector(getFavoritePlaylistTrack);
  const transition = useModalTransition(RISING_CARD);
  const { close } = transition;

  useEffect(() => {
    dispatch(fetchUserPlaylistTracksSinceLastTime()).subscribe({ error: toastFailure });
  }, [dispatch]);

  const title = t('global-user:playlists.addToPlaylistModal.title');
  return (
    <RisingCard label={title} transition={transition} onDismiss={() => close(onClose)} style={styles.card}>
      <Text role="heading" aria-level={2} style={[styles.title, { color: mainColor }]}>
        {title}
      </Text>
      <Text style={styles.label}>{t('global-user:playlists.favorite.label')}</Text>
      <FavoritePlaylistItem track={favorites} onPress={() => dispatch(addLessonToFavorites(lesson._id, onClose))} />
    </RisingCard>
  );
}

type ItemProps = { track?: Track; style?: StyleProp<ViewStyle>; onPress?: (track?: Track) => void };

function FavoritePlaylistItem({ track, style, onPress }: ItemProps) {
  const t = useTranslation();
  const count = useAppSelector((state) => getNbrOfLessonsInTrack(state, track?._id));
  return (
    <Touchable onPress={() => onPress?.(track)} style={[styles.row, style]}>
      <View style={styles.tile}>
        <FavoritesIcon fill={kelvoraYellow500} style={styles.icon} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.name}>{t('global-user:playlists.favorite.title')}</Text>
        <Text style={styles.count}>{t('global-user:playlists.favorite.nbrOfCapsules', { count })}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: 400, maxHeight: '90%', gap: 16, padding: 24 },
  title: { fontSize: 20, fontWeight: 'bold' },
  label: { fontSize: 16, fontWeight: 'bold', color: darkGrey200 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  tile: {
    width: 75,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: white,
    ...elevationStyles.lvl3,
  },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 14, fontWeight: 'bold', color: darkGrey500 },
  count: { fontSize: 12, color: darkGrey500 },
});
