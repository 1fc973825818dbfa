import { use, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import type { Battle } from '#/models/battles/battle';
import { getAllBattlesOfLesson } from '#/models/battles/selectors';
import type { Design } from '#/models/design/design';
import type { PublicUser } from '#/models/discussions/discussion';
import type { Lesson } from '#/models/lessons/lesson';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { fetchLessonUsers } from '#/services/lessons/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RingImage } from '#/views/components/icons/RingImage';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { HighContrastContext } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { SearchUserModal } from '#/views/sharing/SearchUserModal';
import { usersFoundBy } from '#/views/sharing/userSearch';
import { DefaultOpponentAvatarIcon, DiceIcon } from '../battleIcons';
import { BattleSelectModal } from './BattleSelectModal';
import { BattleButton, BattleInProgressButton } from './pickerButtons';

type Props = {
  lesson: Lesson;
  design: Design;
  randomUser?: PublicUser;
  onBattleSelected: (battle: Battle) => void;
  onUserSelected: (user: PublicUser) => void;
};

export function BattleOpponentPicker({ lesson, design, randomUser, onBattleSelected, onUserSelected }: Props) {
  const t = useTranslation();
  const isLow = useAppSelector(isLowScreen);
  const battleCount = useAppSelector((state) => getAllBattlesOfLesson(state, lesson._id).length);
  const contrastColor = use(HighContrastContext);
  const [searchUser, setSearchUser] = useState(false);
  const [showBattleSelectModal, setShowBattleSelectModal] = useState(false);
  const cancelChoice = useRef<() => void>(undefined);
  useEffect(() => () => cancelChoice.current?.(), []);

  const choose = (user: PublicUser) => {
    setSearchUser(false);
    // The keyboard goes first.
    cancelChoice.current = runAfterInteractionsWithDelay(() => onUserSelected(user), 125);
  };

  if (battleCount > 0 && showBattleSelectModal) {
    const close = () => setShowBattleSelectModal(false);
    return <BattleSelectModal lesson={lesson} onBattlePress={onBattleSelected} onClose={close} />;
  }
  return (
    <ScrollView contentContainerStyle={styles.panel}>
      {battleCount > 0 && (
        <BattleInProgressButton nbrOfBattlesInProgress={battleCount} onPress={() => setShowBattleSelectModal(true)} />
      )}
      {!isLow && <RingImage fill={design.mainColorText} style={styles.ring} />}
      <View role="heading" aria-level={2} style={[styles.heading, isLow && styles.sideBySide]}>
        <Text style={[styles.title, { color: contrastColor ?? design.mainColor }]}>
          {t('global-user:lesson.battle.findOpponent.part1')}
        </Text>
        <Text style={[styles.title, { color: design.mainColorText }]}>
          {t('global-user:lesson.battle.findOpponent.part2')}
        </Text>
      </View>
      <View style={isLow && styles.sideBySide}>
        {randomUser && (
          <BattleButton
            label={t('global-user:lesson.battle.findOpponent.random')}
            Icon={DiceIcon}
            iconStyle={styles.dice}
            design={design}
            onPress={() => onUserSelected(randomUser)}
          />
        )}
        <BattleButton
          label={t('global-user:lesson.battle.findOpponent.byName')}
          Icon={DefaultOpponentAvatarIcon}
          design={design}
          onPress={() => setSearchUser(true)}
        />
      </View>
      {searchUser && (
        <LoggedPortal name="opponent-search" onFailure={() => setSearchUser(false)}>
          <BattleUserSearchModal lesson={lesson} onUserChoosed={choose} onClose={() => setSearchUser(false)} />
        </LoggedPortal>
      )}
    </ScrollView>
  );
}

type SearchProps = { lesson: Lesson; onUserChoosed: (user: PublicUser) => void; onClose: () => void };

function BattleUserSearchModal({ lesson, ...search }: SearchProps) {
  const dispatch = useAppDispatch();
  return (
    <SearchUserModal
      {...search}
      isBattle
      fetchUserFunction={(text) => usersFoundBy(dispatch(fetchLessonUsers(lesson._id, text)))}
    />
  );
}

const styles = StyleSheet.create({
  panel: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  ring: { width: 106, height: 106 },
  heading: { marginVertical: 12 },
  sideBySide: { flexDirection: 'row', gap: 8 },
  title: { fontSize: 24, fontWeight: 'bold', textAlign: 'center' },
  dice: { width: 35, height: 35, marginHorizontal: 4.5 },
});
