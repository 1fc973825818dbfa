import Award from 'lucide-react-native/icons/award';
import type { ComponentProps } from 'react';
import { StyleSheet, type TextProps, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getCategoryBadgeLevelLabel } from '#/models/badges/badgeLevels';
import type { CategoryProgression, JoinedCategoryProgression } from '#/models/profile/profilePage';
import { CategoryImage } from '#/views/catalogue/categories/CategoryImage';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, darkGrey500, lightGrey150, medalGold } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { BadgeCategoryProgressionBar } from '#/views/home/sidebars/BadgeCategoryProgressionBar';
import { SimpleCard } from '../SimpleCard';

const BadgeIcon = lineIcon(Award, { strokeWidth: 1.25 });

/** The level that a user has reached in one category, and the way to the next. */
export function BadgeCategoryProgressionHorizontalItem({
  categoryProgression: entry,
}: {
  categoryProgression: JoinedCategoryProgression;
}) {
  const design = useDesign();
  return (
    <SimpleCard accessible tabIndex={0} style={styles.card}>
      <BadgeCategoryImage category={entry.category} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {entry.category.name}
        </Text>
        <BadgeCategoryLevelText categoryProgression={entry} numberOfLines={2} style={styles.level} />
        <BadgeCategoryProgressionBar categoryProgression={entry} design={design} />
      </View>
    </SimpleCard>
  );
}

export const BadgeCategoryImage = (props: Pick<ComponentProps<typeof CategoryImage>, 'category' | 'style'>) => (
  <CategoryImage {...props} FallBackIcon={BadgeIcon} color={medalGold} />
);

type LevelProps = TextProps & { categoryProgression: CategoryProgression };

export function BadgeCategoryLevelText({ categoryProgression, ...text }: LevelProps) {
  const t = useTranslation();
  const levelLabel = getCategoryBadgeLevelLabel(categoryProgression, t);
  return <Text {...text}>{t('global-user:menu-bar.badge.level', { levelLabel })}</Text>;
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: { width: 80, height: 80, borderRadius: 8 },
  texts: { flex: 1, gap: 6, paddingLeft: 12, paddingVertical: 4, borderLeftWidth: 1, borderColor: lightGrey150 },
  name: { fontSize: 15, fontWeight: 'bold', color: darkGrey500 },
  level: { fontSize: 13, color: darkGrey300 },
});
