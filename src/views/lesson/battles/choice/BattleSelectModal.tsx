import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Battle } from '#/models/battles/battle';
import { isBattleConcluded, isBattleOngoing } from '#/models/battles/battleRules';
import { getAllBattlesOfLesson } from '#/models/battles/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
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

  const rows = [
    ...group(t('global-user:lesson.battle.inProgressBattles'), battles.filter(isBattleOngoing)),
    ...group(t('global-user:lesson.battle.completedBattles'), battles.filter(isBattleConcluded)),
  ];

  return (
    <View style={styles.overlay}>
      <UniversalFlatlist
        bounces={false}
        data={rows}
        keyExtractor={(row) => (typeof row === 'string' ? row : row.clientId)}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <Text role="heading" aria-level={2} style={styles.title}>
              {item}
            </Text>
          ) : (
            <BattleListItem battle={item} darkMode onPress={onBattlePress} />
          )
        }
        style={styles.list}
      />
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

/** No heading stands over nothing. */
const group = (title: string, battles: readonly Battle[]) => (battles.length > 0 ? [title, ...battles] : []);

const styles = StyleSheet.create({
  overlay: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  list: { flex: 1 },
  title: { marginTop: 20, marginBottom: 6, marginHorizontal: 16, fontSize: 18, fontWeight: 'bold', color: white },
  close: { width: '80%', maxWidth: 300, alignSelf: 'center', marginVertical: 16 },
});
