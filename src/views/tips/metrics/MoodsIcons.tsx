import { StyleSheet } from 'react-native';
import type { Translate } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import { hasSeeReactionsEnabled } from '#/models/design/socialLearning';
import { addCountSuffix } from '#/models/helpers/locales';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import { getTotalNbrOfMoods, hasMoodOnTips } from '#/models/tips/moods/moodSelectors';
import { MOODS, type UserMoods } from '#/models/tips/moods/moods';
import { useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { Text } from '#/views/components/text/Text';
import { newNeutral80 } from '#/views/components/theme/palette';
import { MoodDiscs } from '../reactions/MoodDisc';

type Props = {
  likes?: number;
  usefulls?: number;
  userMetrics?: UserMoods;
  isLarge?: boolean;
  onMoodsIconsPress?: () => void;
};

/** How many have reacted. A press shows who, where the organisation allows it. */
export function MoodsIcons({ userMetrics, isLarge, onMoodsIconsPress, ...counts }: Props) {
  const t = useTranslation();
  const canSee = useAppSelector(hasSeeReactionsEnabled);
  const total = getTotalNbrOfMoods(counts);
  const hasReacted = Object.values(MOODS).some((mood) => hasMoodOnTips(userMetrics, mood));
  return (
    <Touchable disabled={!canSee || total === 0} hitSlop={HIT_SLOP} onPress={onMoodsIconsPress} style={styles.line}>
      {total > 0 && <MoodDiscs counts={counts} size={20} />}
      <Text style={styles.text}>{getSummary(t, total, isLarge, hasReacted)}</Text>
    </Touchable>
  );
}

function getSummary(t: Translate, total: number, isLarge: boolean | undefined, hasReacted: boolean) {
  const includesLearner = isLarge && hasReacted && total > 0;
  const name = includesLearner ? 'reaction' : isLarge ? 'usersReaction' : 'usersReaction_mobile';
  const shown = includesLearner ? total - 1 : total;
  return t(addCountSuffix({ i18nKey: `global-user:${name}`, count: shown }), {
    // A count of 0 would ask for the plural, where the bare key says that nobody has reacted.
    count: total || undefined,
    formatedCount: formatNumberWithUnits({ num: shown }),
  });
}

const HIT_SLOP = { top: 10, bottom: 10 };

const styles = StyleSheet.create({
  line: { flexShrink: 1, minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1, fontSize: 13, fontWeight: 'bold', color: newNeutral80 },
});
