import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Battle } from '#/models/battles/battle';
import { brighten } from '#/models/design/colors';
import { getIntegrationType } from '#/models/launch/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { closeLesson } from '#/navigation/actions/lesson';
import { suggestContent } from '#/navigation/actions/pages';
import { pollOnBattle } from '#/services/battles/actions';
import { finishBattle } from '#/services/battles/playActions';
import { finishLmsSession } from '#/services/host-bridge/finishLmsSession';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey500 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LessonPlayerHeader } from '../header/LessonPlayerHeader';
import { useLessonScreenProps } from '../useLessonScreenProps';
import { BattleResult } from './versus/BattleResult';

export function BattleFinishRoute() {
  const { lesson, currentBattle, lessonActive } = useLessonScreenProps();
  if (!lesson || !currentBattle || !lessonActive) return null;
  return (
    <BattleFinish key={currentBattle.clientId} lesson={lesson} battle={currentBattle} lessonActive={lessonActive} />
  );
}

type Props = { lesson: Lesson; battle: Battle; lessonActive: LessonActive };

function BattleFinish({ lesson, battle, lessonActive }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const integrationType = useAppSelector(getIntegrationType);
  useBattleVisit(battle, lessonActive);

  const leave = () => {
    if (integrationType === 'sco-lesson' || integrationType === 'sco-lesson-standalone') {
      dispatch(finishLmsSession(lessonActive));
    }
    dispatch(closeLesson());
  };

  return (
    <View style={styles.screen}>
      <LessonPlayerHeader lesson={lesson} design={design} onPress={() => dispatch(closeLesson())} />
      <DesktopLayout>
        <BattleResult lesson={lesson} battle={battle} design={design} />
        <View style={[styles.actions, { backgroundColor: brighten(design.mainColor) }]}>
          <RoundedButton
            size="medium"
            text={t('global-user:lesson.battle.finish')}
            textColor={darkGrey500}
            btnStyle={[styles.button, elevationStyles.lvl2]}
            textStyle={styles.bold}
            onPress={leave}
          />
          <RoundedButton
            size="medium"
            text={t('global-user:lesson.battle.suggestQuizz')}
            textColor={darkGrey500}
            btnStyle={styles.button}
            onPress={() => dispatch(suggestContent())}
          />
        </View>
      </DesktopLayout>
    </View>
  );
}

/** Only while it is in front: the opponent need not be followed from beneath another page. */
function useBattleVisit({ clientId }: Battle, lessonActive: LessonActive) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const finish = useEffectEvent(() => dispatch(finishBattle(lessonActive)));

  useEffect(() => {
    if (!isFocused) return;
    const poll = dispatch(pollOnBattle(clientId)).subscribe();
    finish();
    return () => poll.unsubscribe();
  }, [dispatch, isFocused, clientId]);
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  actions: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly', gap: 8 },
  button: { minWidth: 150, flexShrink: 1 },
  bold: { fontWeight: 'bold' },
});
