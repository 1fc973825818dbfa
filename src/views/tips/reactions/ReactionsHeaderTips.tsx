/*
 * Renders the tabs that filter a tip's reactions by mood. It holds no state: the parent passes the
 * active tab and the counts, and learns of a press through `onMetricPress`.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import { MOODS, type Mood } from '#/models/tips/moods/moods';
import { Tab } from '#/views/components/paging/Tab';
import { Text } from '#/views/components/text/Text';
import { MoodDisc } from './MoodDisc';
import { reactionsTitleStyle } from './ReactionsSheet';

/**
 * The mood tabs are named like the count keys, so a tab's name can index `counts` directly.
 */
export type ReactionsTab = 'all' | `${Mood}s`;

type Props = {
  nbOfLikes: number;
  nbOfUsefulls: number;
  activeTab: ReactionsTab;
  onMetricPress: (tab: ReactionsTab) => void;
};

/** A tab for all reactions, then one for each mood that was given, the commoner first. */
export function ReactionsHeaderTips({ nbOfLikes, nbOfUsefulls, activeTab, onMetricPress }: Props) {
  const t = useTranslation();
  const counts = { likes: nbOfLikes, usefulls: nbOfUsefulls };
  // With 2 likes and 5 usefulls, the usefull tab comes first. The comparison is strict, so equal
  // counts also put it first.
  const moods = nbOfLikes > nbOfUsefulls ? [MOODS.LIKE, MOODS.USEFULL] : [MOODS.USEFULL, MOODS.LIKE];
  return (
    <View role="tablist" style={styles.tabs}>
      <Tab isActive={activeTab === 'all'} onPress={() => onMetricPress('all')} style={styles.tab}>
        <Text style={reactionsTitleStyle}>
          {t('global-user:tips.headerReactions.title', { nbOfReactions: nbOfLikes + nbOfUsefulls })}
        </Text>
      </Tab>
      {moods.map((mood) => {
        // `as const` keeps the literal type. As a plain string, `tab` could neither index `counts`
        // nor be passed to `onMetricPress`.
        const tab = `${mood}s` as const;
        const count = formatNumberWithUnits({ num: counts[tab] });
        // Names the mood for assistive technology, because the tab itself shows just a coloured
        // disc and a number.
        const label = `${t(`global-user:tips.moods.types.${tab}`)} (${count})`;
        // The raw count is tested, not the formatted text. A mood with no reactions gets no tab,
        // while the tab for all stays even at a total of 0.
        return counts[tab] > 0 ? (
          <Tab
            key={tab}
            aria-label={label}
            isActive={tab === activeTab}
            onPress={() => onMetricPress(tab)}
            style={styles.tab}
          >
            <MoodDisc mood={mood} size={22} />
            <Text style={reactionsTitleStyle}>{count}</Text>
          </Tab>
        ) : null;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { alignSelf: 'stretch', flexDirection: 'row', gap: 20 },
  tab: { flexDirection: 'row', gap: 6 },
});
