import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { wideScreen } from '#/models/app-context/screenClasses';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import type { Battle } from '#/models/battles/battle';
import {
  getAllAwaitingOpponentBattles,
  getAllConcludedBattles,
  getAllUserUncompletedBattles,
  isBattleListed,
} from '#/models/battles/selectors';
import { getUserId } from '#/models/user/selectors';
import { Inert } from '#/platform/input/Inert';
import { refreshBattles } from '#/services/battles/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { EmptyList } from '#/views/components/lists/EmptyList';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';
import { SwordsIcon } from '../battleIcons';
import { BattleListItem } from './BattleListItem';

export function BattleListInProgress() {
  const battles = useAppSelector((state) => getAllUserUncompletedBattles(state, getUserId(state)));
  return <BattleListView battles={battles} placeholder="inProgress" />;
}

export function BattleListAchieved() {
  return <BattleListView battles={useAppSelector(getAllConcludedBattles)} placeholder="achieved" />;
}

export function BattleListWaiting() {
  const battles = useAppSelector((state) => getAllAwaitingOpponentBattles(state, getUserId(state)));
  return <BattleListView battles={battles} placeholder="awaiting" />;
}

type Props = { battles: readonly Battle[]; placeholder: 'inProgress' | 'achieved' | 'awaiting' };

function BattleListView({ battles, placeholder }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const window = useAppSelector(getWindowDimensions);
  const status = useAppSelector((state) => state.battles.status);
  const [now] = useState(Date.now);
  const hasAny = useAppSelector((state) => battles.some((battle) => isBattleListed(state, battle, now)));
  return (
    <Inert when={!useIsFocused()}>
      {hasAny ? (
        <UniversalFlatlist
          data={battles}
          keyExtractor={({ clientId }) => clientId}
          renderItem={({ item }) => <BattleListItem battle={item} />}
          style={styles.list}
        />
      ) : (
        <View style={styles.list}>
          <EmptyList status={status} onRetry={() => fireAndForget(dispatch(refreshBattles()))}>
            <BattleListPlaceholder
              size={wideScreen(window) ? 750 : Math.min(window.width, window.height)}
              upperText={t(`global-user:battlePlaceholder.${placeholder}Placeholder.upperText`)}
              lowerText={t(`global-user:battlePlaceholder.${placeholder}Placeholder.lowerText`)}
            />
          </EmptyList>
        </View>
      )}
    </Inert>
  );
}

function BattleListPlaceholder({ size, upperText, lowerText }: { size: number; upperText: string; lowerText: string }) {
  const radius = size / 2;
  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.placeholder}>
      <View
        style={[
          styles.halfDisc,
          { width: size, height: radius, borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
        ]}
      >
        <SwordsIcon fill="#a7a7a7" style={styles.icon} />
      </View>
      <Text style={styles.text}>{upperText}</Text>
      <Text style={styles.text}>{lowerText}</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: white },
  placeholder: { alignItems: 'center', paddingBottom: 20 },
  halfDisc: {
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 20,
    backgroundColor: 'rgba(188, 188, 191, 0.3)',
  },
  icon: { width: 74, height: 74 },
  text: { marginHorizontal: 16, fontSize: 18, fontWeight: '400', textAlign: 'center', color: '#BFBFBF' },
});
