/*
 * Shows what the lesson brought in its category: a won badge with name, progress bar and level, or
 * a missed badge with a failure text. The level is worked out from the badge count in the store,
 * which may or may not include this lesson yet. A hook compares the stored progression with the
 * finish to settle that, so the same level shows before and after the count is updated.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getLevelLabel, getProgressWithNewBadge } from '#/models/badges/badgeLevels';
import { selectCategory } from '#/models/categories/selectors';
import { getOwnCategoryProgression, getOwnSingleCategoryProgression } from '#/models/profile/categoryProgression';
import { isLessonSucceeded } from '#/models/progress/lessonSuccess';
import { useAppSelector } from '#/store/hooks';
import { ProgressBar } from '#/views/components/progress/ProgressBar';
import { Text } from '#/views/components/text/Text';
import { darkGrey300 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { useScreenClass } from '../useScreenClass';
import { BadgeDrawing } from './BadgeDrawing';
import { type BlockProps, FAILURE_COLOR } from './blockProps';
import { useIsOlderThanFinish } from './useIsOlderThanFinish';

type Props = BlockProps & { size: number };

/** The badge of the lesson's category with the level that it brings, or why there is none. */
export function BadgeWon(props: Props) {
  const t = useTranslation();
  const { isSmall } = useScreenClass(props.dimensions);
  // A succeeded lesson without a category has no badge to show and leaves this half empty. The
  // level is a component of its own, so its store hooks run only when there is one.
  if (isLessonSucceeded(props.lessonActive, props.lesson))
    return props.lesson.category ? <BadgeLevel {...props} /> : null;

  return (
    <View style={styles.half}>
      <BadgeDrawing kind="missed" size={props.size} />
      <Text style={[styles.failure, { fontSize: isSmall ? 10 : 12 }]}>{t('global-user:lesson.finish.fail')}</Text>
    </View>
  );
}

function BadgeLevel({ lesson, isFinishing, dimensions, size }: Props) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  const { isSmall } = useScreenClass(dimensions);
  // Only the first category counts. The id can be undefined, in which case the selectors are still
  // called with it, since hooks cannot be skipped.
  const categoryId = lesson.categories?.[0];
  const category = useAppSelector((state) => selectCategory(state, categoryId));
  // A category without progression counts as 0 badges, which makes this lesson's badge the first.
  const counted = useAppSelector((state) => getOwnSingleCategoryProgression(state, categoryId)?.nbrOfBadges ?? 0);
  const isUncounted = useIsOlderThanFinish(useAppSelector(getOwnCategoryProgression), { lesson, isFinishing });

  // This must be the count without the new badge. If 4 are stored and this lesson is not among
  // them, it stays 4 and the label shows level 5. Once the store holds 5, taking one off gives 4
  // and level 5 again. The floor of 0 keeps a stored 0 from becoming -1, so the lowest level shown
  // is 1.
  const badgesBefore = isUncounted ? counted : Math.max(counted - 1, 0);
  const progress = getProgressWithNewBadge(badgesBefore);
  const fontSize = isSmall ? 10 : 12;
  // Progress can be a plain number or another shape. A number is drawn in the text colour;
  // otherwise the main colour fills the first part and the text colour the second. The level label
  // adds 1 because it names the level reached with the new badge.
  return (
    <View style={styles.half}>
      <BadgeDrawing kind="won" size={size} />
      <Text numberOfLines={1} style={[styles.category, { fontSize, color: mainColor }]}>
        {category?.name ?? '...'}
      </Text>
      <ProgressBar
        progress={progress}
        fill={typeof progress === 'number' ? mainColorText : mainColor}
        fillSecondary={mainColorText}
        style={[styles.bar, { width: isSmall ? 100 : 150 }]}
      />
      <Text numberOfLines={1} style={[styles.level, { fontSize }]}>
        {t('global-user:menu-bar.badge.level', { levelLabel: getLevelLabel(badgesBefore + 1, t) })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  half: { flex: 1, alignItems: 'center', gap: 4 },
  failure: { maxWidth: 170, minHeight: 48, paddingTop: 6, textAlign: 'center', color: FAILURE_COLOR },
  category: { maxWidth: '100%', marginTop: 2, fontWeight: 'bold' },
  // The outline keeps a light fill apart from the white block.
  bar: { height: 8, borderRadius: 4, backgroundColor: '#D7D7D7', boxShadow: '0 0 0 1px #D7D7D7' },
  level: { color: darkGrey300 },
});
