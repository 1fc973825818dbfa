/*
 * Draws a session as a card: a status strip on top when there is progress to show, then picture,
 * title, time, number of participants and the user's role. Everything is worked out from the
 * session on each render and handed down, and the card keeps no state. The status picks one set of
 * colours, which the strip and the role's badge share. The same status decides whether the strip
 * ends in a percentage or in the user's rank.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { useTranslation } from '#/i18n/useTranslation';
import { getChapterIcon } from '#/models/chapters/chapterImages';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonImage } from '#/models/lessons/lessonFields';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { LiveStatus } from '#/models/sessions/live/liveStatus';
import { getPresenterScreenStatus, getSessionProgress, LIVE_STATUS } from '#/models/sessions/live/liveStatus';
import { getLessonSessionUserRank } from '#/models/sessions/live/rankings';
import { isBeingPlayed } from '#/models/sessions/ongoingSessions';
import { getDoesUserHaveRegistration, isCurrentUserPresenterOnSession } from '#/models/sessions/participation';
import { getMaxQuota, getNbRegistered } from '#/models/sessions/registration';
import { getSessionDate } from '#/models/sessions/sessionFields';
import type { Id } from '#/models/types';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useNow } from '#/views/components/hooks/useMinute';
import { CachedImage } from '#/views/components/images/CachedImage';
import { SlidingProgressBar } from '#/views/components/progress/SlidingProgressBar';
import { IconTextInfo } from '#/views/components/text/IconTextInfo';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import {
  darkBlue200,
  darkBlue400,
  darkGrey500,
  kelvoraYellow500,
  lightGrey150,
  lightGrey200,
  white,
} from '#/views/components/theme/palette';
import { ClockIcon, ParticipantsIcon, RankingIcon } from '../sessionIcons';

type Props = {
  session: LessonSession;
  lesson: Lesson;
  userId: Id | undefined;
  isLarge: boolean;
  /** Only its presenter opens a finished session, unless it is still played. */
  isFinishedTab: boolean;
  onPress: () => void;
};

type ColorSet = { readonly text: string; readonly backgroundStrong: string; readonly backgroundLight: string };

/**
 * Indexed by rank minus one: the first three places have a colour of their own.
 */
const RANK_COLORS = [kelvoraYellow500, darkBlue400, '#C65F15'];

/**
 * Works out the values that the parts below share. `isLarge` changes sizes alone: the picture, the
 * strip and the title's line height.
 */
export function LiveItem({ session, lesson, userId, isLarge, isFinishedTab, onPress }: Props) {
  // The current time comes from a hook and goes into isBeingPlayed, so the card can close without
  // a change of the session itself.
  const now = useNow();
  // A session that has no status yet is treated as waiting, as the colours and the translated
  // label both need one.
  const status = getPresenterScreenStatus(session) ?? LIVE_STATUS.WAIT;
  const progress = getSessionProgress(session);
  const isPresenter = isCurrentUserPresenterOnSession(session, userId);
  // Of the two numbers, those that are 0 are left out. 5 registered with a quota of 20 reads
  // "5/20", 5 without a quota reads "5", none with a quota of 20 reads "/20", and with both at 0
  // the icon goes too.
  const [registered, quota, date] = [getNbRegistered(session), getMaxQuota(session), getSessionDate(session)];
  const colorSet = getColorSet(status);
  const side = isLarge ? 80 : 64;

  // On the tab of finished sessions a learner can press the card just while the session is still
  // played, and its presenter at any time. On other tabs this test never disables it. At a
  // progress of 0 the strip is not drawn at all, and a session without a title of its own shows
  // the lesson's.
  return (
    <Touchable
      disabled={isFinishedTab && !isPresenter && !isBeingPlayed(session, now)}
      onPress={onPress}
      style={styles.card}
    >
      {progress !== 0 && (
        <LiveSessionStatusBar
          {...{ progress, status, colorSet }}
          userRank={getLessonSessionUserRank(session, userId)}
          height={isLarge ? 26 : 24}
        />
      )}
      <View style={styles.body}>
        <CachedImage
          url={getLessonImage(lesson, 'mobile') || getChapterIcon(lesson, 0, 'mobile')}
          placeHolderImage={defaultLessonPicture}
          style={[styles.picture, { width: side, height: side }]}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={[styles.title, { lineHeight: isLarge ? 20 : 18 }]}>
            {session.title || lesson.title}
          </Text>
          <View style={styles.infos}>
            <IconTextInfo Icon={ClockIcon} text={date ? dayjs(date).format('LT') : '-'} />
            {(registered !== 0 || quota !== 0) && (
              <IconTextInfo
                Icon={ParticipantsIcon}
                text={`${registered || ''}${quota ? `/${quota}` : ''}`}
                style={styles.divided}
              />
            )}
            <LiveItemBadge
              {...{ colorSet, isPresenter }}
              hasRegistration={getDoesUserHaveRegistration({ session, user: { _id: userId } })}
            />
          </View>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * A finished session gets the same grey for the bar and for its ground, so the strip looks even
 * whatever the progress. In every other status the filled part is the stronger blue.
 */
const getColorSet = (status: LiveStatus): ColorSet =>
  status === LIVE_STATUS.FINISHED
    ? { text: '#657583', backgroundStrong: lightGrey150, backgroundLight: lightGrey150 }
    : { text: '#13BAF7', backgroundStrong: '#BAECFF', backgroundLight: '#E8F9FF' };

/**
 * Names the user's tie to the session. Being its presenter wins over being registered, and with
 * neither there is no badge.
 */
function LiveItemBadge({
  colorSet,
  isPresenter,
  hasRegistration,
}: {
  colorSet: ColorSet;
  isPresenter: boolean;
  hasRegistration: boolean;
}) {
  const t = useTranslation();
  if (!isPresenter && !hasRegistration) return null;
  return (
    <Text style={[styles.small, styles.badge, { color: colorSet.text, backgroundColor: colorSet.backgroundLight }]}>
      {t(isPresenter ? 'global-user:session.presenter' : 'global-user:session.registered')}
    </Text>
  );
}

type BarProps = { progress: number; userRank: number; colorSet: ColorSet; status: LiveStatus; height: number };

/**
 * The bar fills the strip and comes first, so that the texts are drawn over it. Progress is a
 * percentage and is rounded for display: 66.6 reads "67%". A finished session shows the rank in
 * that place, and nothing if the rank is 0, which stands for no rank.
 */
function LiveSessionStatusBar({ progress, userRank, colorSet, status, height }: BarProps) {
  const t = useTranslation();
  const text = [styles.small, { color: colorSet.text }];
  const isFinished = status === LIVE_STATUS.FINISHED;

  return (
    <View style={[styles.strip, { height }]}>
      <SlidingProgressBar
        progress={progress}
        barColor={colorSet.backgroundStrong}
        containerStyle={[StyleSheet.absoluteFill, styles.square, { height, backgroundColor: colorSet.backgroundLight }]}
        barWrapperStyle={[styles.square, { height }]}
        barStyle={[styles.square, { height }]}
      />
      <Text numberOfLines={1} style={text}>
        {`${t('global-user:live.statusTitle')} : ${t(`global-user:live.statuses.${status}`)}`}
      </Text>
      {!isFinished && <Text style={text}>{`${Math.round(progress)}%`}</Text>}
      {isFinished && userRank !== 0 && <LiveSessionRankBadge rank={userRank} />}
    </View>
  );
}

/**
 * Expects a rank from 1 up, which the strip's test for 0 sees to.
 */
function LiveSessionRankBadge({ rank }: { rank: number }) {
  // Rank 1 takes the yellow. Rank 4 is past the end of the list and falls back to the dark blue,
  // as do all later ones. The colour goes through useLegibleGround because white text and a white
  // icon lie on it.
  const backgroundColor = useLegibleGround(RANK_COLORS[rank - 1] ?? darkBlue200);
  const look = { iconSize: 12, iconColor: white, textColor: white, textStyle: styles.small };
  return <IconTextInfo {...look} Icon={RankingIcon} text={rank} style={[styles.rank, { backgroundColor }]} />;
}

/**
 * The strip repeats the card's top radius of 8 and clips what is inside it, which is why the bar
 * itself can be square. The badge's automatic left margin pushes it to the right end of its line,
 * and the line wraps when the card is narrow.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: white, ...elevationStyles.lvl2 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingHorizontal: 10,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  square: { borderRadius: 0 },
  body: { flexDirection: 'row', gap: 12, padding: 10 },
  picture: { borderRadius: 6 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 4, paddingVertical: 2 },
  title: { fontSize: 15, fontWeight: 'bold', color: darkGrey500 },
  infos: { minHeight: 22, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  divided: { paddingLeft: 8, borderLeftWidth: 1, borderColor: lightGrey200 },
  small: { fontSize: 12, fontWeight: 'bold' },
  badge: { overflow: 'hidden', marginLeft: 'auto', paddingHorizontal: 8, paddingVertical: 3, borderRadius: 4 },
  rank: { paddingHorizontal: 8, paddingVertical: 1, borderRadius: 10 },
});
