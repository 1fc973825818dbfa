import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { ProfileStats } from '#/models/profile/profilePage';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { useDesign } from '#/views/components/theme/useDesign';
import { CardGrid } from '../CardGrid';
import { sectionTitleKey } from '../sectionTitles';
import { HorizontalStatCard, VerticalStatCard } from './statCards';
import { getUserProfileStatColor, getUserProfileStatIcon, getUserProfileStatLabel } from './statLooks';

type Props = { stats: ProfileStats; isOwnStats: boolean; isLarge?: boolean };

/** In the server's order, without the statistics that this version doesn't know. */
export function UserProfileStatsList({ stats, isOwnStats: isOwn, isLarge }: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const Card = isLarge ? VerticalStatCard : HorizontalStatCard;
  const cards = Object.entries(stats).flatMap(([statKey, value]) => {
    const Icon = getUserProfileStatIcon(statKey);
    const label = getUserProfileStatLabel({ statKey, isOwn }, t);
    return Icon && value != null ? { statKey, Icon, value, label, iconColor: getUserProfileStatColor(statKey) } : [];
  });

  if (cards.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle title={t(sectionTitleKey('stats', isOwn))} barColor={mainColor} />
      <CardGrid
        useBasicView
        items={cards}
        columns={isLarge ? 4 : 2}
        keyOf={({ statKey }) => statKey}
        renderCard={(card) => <Card {...card} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 12 } });
