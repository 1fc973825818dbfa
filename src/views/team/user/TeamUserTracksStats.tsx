/*
 * Lists a user's tracks as cards, each with three figures and, where there are lessons, a link to
 * their details. The filtering and the choice of what to show for an empty list are the caller's.
 * A card hands its lessons up to the list, which shows them in a portal.
 */
import Plus from 'lucide-react-native/icons/plus';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import type { LessonStats, TrackStats } from '#/models/manager/managedUser';
import { PORTALS } from '#/models/portals/portals';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ElevatedCard } from '#/views/questions/feedback/ElevatedCard';
import { formatRate } from '../formatRate';
import { CapsuleIcon, CheckIcon, RateIcon } from '../teamIcons';
import { Figure } from './Figure';

/**
 * The header and empty elements go straight to the list. Null for the empty one shows nothing.
 */
type Props = {
  tracksStats: readonly TrackStats[];
  ListHeaderComponent: ReactElement;
  ListEmptyComponent: ReactElement | null;
};

/**
 * Outside the components, so that its type stays the same between renders.
 */
const PlusIcon = lineIcon(Plus, { strokeWidth: 3 });

export function TeamUserTracksStats({ tracksStats, ...list }: Props) {
  const dispatch = useAppDispatch();
  const isLarge = useAppSelector(isLargeScreen);
  // Goes into the portal's own props, so the modal can close itself without knowing its portal
  // name.
  const onClose = () => dispatch(hidePortal(PORTALS.MANAGER_USER_LESSONS_MODAL));
  // One function for all cards: each card passes its own lessons, so the list needs no state for
  // the selected track.
  const showLessons = (data: readonly LessonStats[]) =>
    dispatch(showPortal(PORTALS.MANAGER_USER_LESSONS_MODAL, { data, onClose }));
  // A track without an id takes its position as key, so the third one gets "2"; such a key moves
  // to another track when the search changes the list. With "handled", a tap on a card's link
  // works at once while the search keyboard is open, instead of only closing the keyboard.
  return (
    <UniversalFlatlist
      {...list}
      data={tracksStats}
      keyExtractor={({ _trackId }, index) => _trackId ?? String(index)}
      initialNumToRender={6}
      maxToRenderPerBatch={10}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ padding: isLarge ? 24 : 16 }}
      renderItem={({ item }) => <TeamUserTrackStatsCard trackStats={item} onPress={showLessons} />}
    />
  );
}

/**
 * `onPress` receives the lessons, not an event or a track.
 */
type CardProps = { trackStats: TrackStats; onPress: (lessons: readonly LessonStats[]) => void };

/**
 * Reads everything from its track and holds no state, so it may be unmounted and drawn again while
 * scrolling.
 */
function TeamUserTrackStatsCard({ trackStats: track, onPress }: CardProps) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  // Both may be missing: the title is replaced by an empty string in the link's label, and the
  // lessons decide whether there is a link.
  const { trackTitle, lessonStats } = track;
  const details = t('global-user:team.users.details');
  // The ternary on `length` matters: with `&&`, an empty list would yield the number 0, which
  // React Native can't render outside a `Text`. The track title is in the link's label because the
  // visible word is the same on all cards. The middle figure swaps the colours, with a filled disc
  // under an icon in the text colour.
  return (
    <ElevatedCard elevation={3} style={styles.card}>
      <Text style={styles.title}>{trackTitle}</Text>
      <View style={styles.figures}>
        <Figure
          Icon={CapsuleIcon}
          iconColor={mainColor}
          value={track.nbCompletedLessons ?? 0}
          label={t('global-user:team.users.completedLessons')}
        />
        <Figure
          Icon={CheckIcon}
          iconColor={mainColorText}
          discColor={mainColor}
          value={track.nbValidatedLessons ?? 0}
          label={t('global-user:team.users.validatedLessons')}
        />
        <Figure
          Icon={RateIcon}
          iconColor={mainColor}
          value={formatRate(track.maxSuccessRate)}
          label={t('global-user:team.users.successRate')}
        />
      </View>
      {lessonStats?.length ? (
        <Touchable
          accessibilityLabel={`${details}, ${trackTitle ?? ''}`}
          onPress={() => onPress(lessonStats)}
          style={styles.link}
        >
          <Text style={[styles.linkText, { color: mainColor }]}>{details}</Text>
          <PlusIcon fill={mainColor} style={styles.plus} />
        </Touchable>
      ) : null}
    </ElevatedCard>
  );
}

/**
 * The space between cards is the top margin of each one, so the first is also set apart from the
 * header.
 */
const styles = StyleSheet.create({
  card: { marginTop: 14, paddingBottom: 6 },
  title: { marginBottom: 4, fontSize: 16, fontWeight: 'bold', color: darkGrey500 },
  figures: { flexDirection: 'row' },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4, padding: 12 },
  linkText: { fontSize: 12, fontWeight: 'bold' },
  plus: { width: 12, height: 12 },
});
