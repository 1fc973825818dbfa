import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Battle } from '#/models/battles/battle';
import { isBattleConcluded, isBattleOngoing } from '#/models/battles/battleRules';
import { getAllBattlesOfLesson } from '#/models/battles/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { BattleListItem } from '../lists/BattleListItem';

type Props = { lesson: Lesson; onBattlePress: (battle: Battle) => void; onClose: () => void };

/** The battles on one lesson. */
export function BattleSelectModal({ lesson, onBattlePress, onClose }: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const battles = useAppSelector((state) => getAllBattlesOfLesson(state, lesson._id));

  return (
    <View style={styles.overlay}>
      <ScrollView bounces={false}>
        <Group
          title={t('global-user:lesson.battle.inProgressBattles')}
          battles={battles.filter(isBattleOngoing)}
          onBattlePress={onBattlePress}
        />
        <Group
          title={t('global-user:lesson.battle.completedBattles')}
          battles={battles.filter(isBattleConcluded)}
          onBattlePress={onBattlePress}
        />
      </ScrollView>
      <RoundedButton
        size="large"
        text={t('global-user:lesson.battle.startNewBattle')}
        textColor={mainColor}
        btnStyle={styles.close}
        onPress={onClose}
      />
    </View>
  );
}

function Group({ title, battles, onBattlePress }: { title: string; battles: Battle[] } & Pick<Props, 'onBattlePress'>) {
  if (battles.length === 0) return null;
  return (
    <>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      {battles.map((battle) => (
        <BattleListItem key={battle.clientId} battle={battle} darkMode onPress={onBattlePress} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  title: { marginTop: 20, marginBottom: 6, marginHorizontal: 16, fontSize: 18, fontWeight: 'bold', color: white },
  close: { width: '80%', maxWidth: 300, alignSelf: 'center', marginVertical: 16 },
});
