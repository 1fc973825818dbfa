import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import type { Subscription } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import type { Battle } from '#/models/battles/battle';
import type { Lesson } from '#/models/lessons/lesson';
import { startBattle } from '#/services/battles/actions';
import { fetchLessonUsers } from '#/services/lessons/actions';
import { defaultErrorToast } from '#/services/toasts/toast';
import { toastFailure } from '#/services/toasts/toastOnFailure';
import { useAppDispatch } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { RingImage } from '#/views/components/icons/RingImage';
import { elevationStyles } from '#/views/components/theme/elevation';
import { black } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { DiceIcon } from '../battleIcons';
import type { Opponent } from './BattleVersusScreen';

type StartProps = { lesson: Lesson; selectedUser: Opponent; onPress: (battle: Battle) => void };

/** Makes the battle at once, whatever the network does. */
export function StartButton({ lesson, selectedUser, onPress }: StartProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();

  const start = () => {
    const { _id } = selectedUser;
    if (_id) onPress(dispatch(startBattle(lesson, { ...selectedUser, _id })));
    else defaultErrorToast();
  };

  return (
    <RoundedButton
      text={t('global-user:lesson.startPage.battle.startBattle')}
      Icon={RingImage}
      textColor={mainColor}
      btnStyle={[styles.button, elevationStyles.lvl4]}
      textStyle={[styles.label, styles.startLabel]}
      iconStyle={styles.icon}
      onPress={start}
    />
  );
}

/** Asks the server for another random opponent. */
export function ChangeOpponentButton({ lesson, onPress }: { lesson: Lesson; onPress: (user: Opponent) => void }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const [isLoading, setIsLoading] = useState(false);
  const draw = useRef<Subscription>(undefined);
  useEffect(() => () => draw.current?.unsubscribe(), []);

  const change = () => {
    setIsLoading(true);
    draw.current = dispatch(fetchLessonUsers(lesson._id, undefined, 1)).subscribe({
      next: ({ body }) => onPress(body.results[0] ?? {}),
      error: toastFailure,
    });
    draw.current.add(() => setIsLoading(false));
  };

  return (
    <RoundedButton
      text={t('global-user:lesson.startPage.battle.changeOpponent')}
      Icon={DiceIcon}
      textColor={black}
      isLoading={isLoading}
      loaderColor={mainColor}
      loaderSize={Platform.OS === 'web' ? 10 : 35}
      btnStyle={styles.button}
      textStyle={styles.label}
      iconStyle={styles.icon}
      onPress={change}
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 220, height: 50 },
  label: { minWidth: 150 },
  startLabel: { fontWeight: 'bold', fontStyle: 'italic' },
  icon: { width: 25, height: 25 },
});
