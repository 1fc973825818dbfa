/*
 * Sums up the state of play above the picture: a legend of the zones still to name or to place,
 * and the hearts for the lives left. Everything is computed from the question and the marks at
 * each render, so the header follows the canvas without any state of its own. In neutral mode the
 * lives are left out and the legend counts what was given, not what was right.
 */
import Heart from 'lucide-react-native/icons/heart';
import MapPin from 'lucide-react-native/icons/map-pin';
import Pencil from 'lucide-react-native/icons/pencil';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Question } from '#/models/quizz/question';
import { getAcceptedAnswersPoints, getGoodImageMapChoicePoints } from '#/models/quizz/rules/imageMap';
import { getNbrOfGoodFreeTextPoints } from '#/models/quizz/rules/imageMapAnswers';
import type { Marks } from '#/models/quizz/rules/imageMapPlay';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { groove, white, wrongColor } from '#/views/components/theme/palette';

type LegendProps = Marks & { question: Question; disabled?: boolean; showNeutralAnswers?: boolean };

/**
 * Only the drawing is capped; the number next to the title gives the true count of lives.
 */
const MAX_HEARTS = 4;
const HeartIcon = lineIcon(Heart, { solid: true });
const ZoneIcon = lineIcon(MapPin, { strokeWidth: 2.5 });
const TextZoneIcon = lineIcon(Pencil, { strokeWidth: 2.5 });

/** What is left to find, and the lives left to find it with. */
export function ImageMapHeader({ nbrOfLivesLeft, ...legend }: LegendProps & { nbrOfLivesLeft: number }) {
  const backgroundColor = useLegibleGround('grey');
  return (
    <View style={[styles.bar, { backgroundColor }]}>
      <ImageMapPointsLegend {...legend} />
      {!legend.showNeutralAnswers && <ImageMapLives question={legend.question} nbrOfLivesLeft={nbrOfLivesLeft} />}
    </View>
  );
}

function ImageMapPointsLegend({ question, size, successPoints, acceptedAnswersPoints, ...props }: LegendProps) {
  const t = useTranslation();
  // Zones to name and zones to place are counted apart, since each kind has its own icon and its
  // own progress.
  const textZones = getAcceptedAnswersPoints({ question, canvasWidth: size, canvasHeight: size }).length;
  const goodZones = getGoodImageMapChoicePoints(question).length;
  const count = textZones + goodZones;
  // With nothing to find, there is neither a title nor an icon to show.
  if (count === 0) return null;

  // Counting only the right names in neutral mode would give the verdict away: a disc that stayed
  // after typing would mean a wrong name.
  const typed = props.showNeutralAnswers
    ? acceptedAnswersPoints.length
    : getNbrOfGoodFreeTextPoints(acceptedAnswersPoints);
  // Kept at 0 or more, here and below, as the two are added up for the label: with 1 zone to name
  // and 2 typed entries, -1 would hide one zone still to place.
  const toType = Math.max(textZones - typed, 0);
  const toPlace = Math.max(goodZones - successPoints.length, 0);
  // The title depends on the mix: both kinds, names only, or pins only. Its count is the total of
  // zones, so it stays the same while the discs go down.
  const withText = goodZones > 0 ? 'hybridPoints' : 'freeTextPoints';
  const title = t(`global-user:lesson.chapter.quizz.imagemap.${textZones > 0 ? withText : 'pointToPlace'}`, { count });

  return (
    <View style={styles.block}>
      <Text style={styles.text}>{title}</Text>
      {!props.disabled && (
        <View accessible role="img" aria-label={`${title}: ${toType + toPlace}`} style={styles.icons}>
          <Discs count={toType} Icon={TextZoneIcon} />
          <Discs count={toPlace} Icon={ZoneIcon} />
        </View>
      )}
    </View>
  );
}

/**
 * One disc for each zone left. They are drawings only: the parent's label already says the number.
 */
function Discs({ count, Icon }: { count: number; Icon: IconComponent }) {
  return upTo(count).map((place) => (
    <View key={place} style={styles.disc}>
      <Icon fill={white} style={styles.discIcon} />
    </View>
  ));
}

function ImageMapLives({ question, nbrOfLivesLeft }: { question: Question; nbrOfLivesLeft: number }) {
  const t = useTranslation();
  // No allowance, or 0, means one life. Lost hearts turn grey from the left: with 3 hearts and 2
  // lives left, only index 0 is below 3 - 2. With 10 lives allowed 4 hearts are drawn, and all
  // stay coloured until fewer than 4 lives are left.
  const hearts = Math.min(question.allowedAttempt || 1, MAX_HEARTS);
  // No life left takes the singular, in every language.
  const title = t('global-user:lesson.chapter.quizz.imagemap.remainingLives', { count: Math.max(nbrOfLivesLeft, 1) });

  return (
    <View style={styles.block}>
      <Text aria-live="polite" style={styles.text}>{`${title} (${nbrOfLivesLeft})`}</Text>
      <View style={styles.icons}>
        {upTo(hearts).map((heart) => (
          <HeartIcon key={heart} fill={heart < hearts - nbrOfLivesLeft ? groove : wrongColor} style={styles.heart} />
        ))}
      </View>
    </View>
  );
}

/**
 * The places 0 to length - 1, to map over: 3 gives 0, 1, 2, and 0 gives an empty list.
 */
const upTo = (length: number) => Array.from({ length }, (_, index) => index);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', gap: 24, padding: 10 },
  block: { flexShrink: 1, alignItems: 'center', gap: 4 },
  text: { fontWeight: 'bold', textAlign: 'center', color: white },
  icons: { minHeight: 25, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
  disc: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.positive,
  },
  discIcon: { width: 17, height: 17 },
  heart: { width: 25, height: 25 },
});
