/*
 * Shows the leaderboard of one of the user's groups, with a chooser to switch between them. The
 * root keeps just the chosen id and looks the group up in the store's list on each render; the
 * ranking below it then reads and loads the scores for that id. Without a matching group, a
 * spinner and a note take the leaderboard's place.
 */
import ChartColumn from 'lucide-react-native/icons/chart-no-axes-column';
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { ChooserEntry } from '#/models/portals/portalProps';
import { sortGroupsAlphabeticaly } from '#/models/ranking/groupSorts';
import { sortByScore, sortedScoresGroups } from '#/models/ranking/selectors';
import { getUserGroupsWithRankingMode } from '#/models/user/communities';
import type { UserGroup } from '#/models/user/userGroup';
import { fetchScoresForGroup } from '#/services/scores/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useLoad } from '#/views/components/hooks/useLoad';
import { lineIcon } from '#/views/components/icons/icon';
import { ChooserBox } from '#/views/components/select/ChooserBox';
import { HighContrastContext } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { useDesign } from '#/views/components/theme/useDesign';
import { Leaderboard, RankingNote, RankingSection, RankingSpinner } from './rankingParts';

/**
 * The modes that have a label. Matching a group's mode against this list also narrows its type to
 * these literals for the translation key.
 */
const RANKING_MODES = [
  'userGlobalScore',
  'accessibleTracksScore',
  'accessibleTracksFirstScore',
  'accessibleTracksLastScore',
  'accessibleTracksBestScore',
  'none',
] as const;
const MODE_COLOR = '#11A4DA';

const ModeIcon = lineIcon(ChartColumn);

export function RankingByGroupRoot() {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const groups = useAppSelector((state) => sortGroupsAlphabeticaly(getUserGroupsWithRankingMode(state)));
  // The first group in alphabetical order, read on the first render only; undefined if there are
  // no groups then.
  const [chosenId, setChosenId] = useState(groups[0]?._id);
  // Looking it up by id keeps the group current with the store; if it leaves the list, this
  // becomes undefined.
  const group = groups.find(({ _id }) => _id === chosenId);

  // The key remounts the ranking when another group is chosen, so no loading state carries over
  // from the previous one.
  return (
    <RankingSection>
      <GroupChooser groups={groups} currentGroup={group} onChoose={({ key }) => setChosenId(key)} />
      {group ? (
        <GroupRanking key={group._id} group={group} />
      ) : (
        <>
          <RankingSpinner />
          <RankingNote text={t('global-user:menu-bar.score.pullToRefresh')} color={mainColor} />
        </>
      )}
    </RankingSection>
  );
}

/**
 * The `key` of a chosen entry is taken as the group's id, so the two have to match.
 */
type ChooserProps = { groups: readonly UserGroup[]; currentGroup?: UserGroup; onChoose: (item: ChooserEntry) => void };

function GroupChooser({ groups, currentGroup, onChoose }: ChooserProps) {
  const placeholder = useTranslation()('global-user:ranking.selectGroup');
  return <ChooserBox records={groups} current={currentGroup} placeholder={placeholder} onChoose={onChoose} />;
}

function GroupRanking({ group }: { group: UserGroup }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // Undefined as long as the store holds no scores for this group; that is passed on as it is
  // instead of being turned into an empty list.
  const rows = useAppSelector((state) => sortedScoresGroups(state)[group._id]?.scoreMap);
  const load = useLoad(group._id, () => dispatch(fetchScoresForGroup(group._id)));
  // Any value in the context counts as high contrast; the title is then drawn at full strength
  // instead of half opacity.
  const isHighContrast = use(HighContrastContext) !== undefined;
  // An unknown mode gives undefined, and the title then shows the icon alone.
  const mode = RANKING_MODES.find((known) => known === group.rankingMode);

  return (
    <Leaderboard
      rows={rows && sortByScore(rows)}
      load={load}
      title={
        <View style={[styles.title, !isHighContrast && styles.faint]}>
          <ModeIcon fill={MODE_COLOR} style={styles.icon} />
          {mode && <Text style={styles.mode}>{t(`global-user:rankingModes.${mode}`)}</Text>}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, padding: 8 },
  faint: { opacity: 0.5 },
  icon: { width: 16, height: 16 },
  mode: { flexShrink: 1, fontSize: 14, color: MODE_COLOR },
});
