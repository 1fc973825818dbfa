import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import type { Battle } from '#/models/battles/battle';
import { brighten } from '#/models/design/colors';
import type { PublicUser } from '#/models/discussions/discussion';
import type { Lesson } from '#/models/lessons/lesson';
import { UNSCROLLABLE } from '#/platform/browser/pagerStyle';
import { Inert } from '#/platform/input/Inert';
import { fetchLessonUsers } from '#/services/lessons/actions';
import { ignoreFailure } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useAnimationValue } from '#/views/components/animation/animationValues';
import { useLayout } from '#/views/components/hooks/useLayout';
import { useSafeAfterAnimationsMount } from '#/views/components/hooks/useSafeAfterAnimationsMount';
import { useLegibleGround } from '#/views/components/text/legible';
import { useDesign } from '#/views/components/theme/useDesign';
import { LessonPlayerHeader } from '../../header/LessonPlayerHeader';
import { BattleVersusScreen, type Opponent } from '../versus/BattleVersusScreen';
import { BattleOpponentPicker } from './BattleOpponentPicker';
import { BattleMode, SoloModeButton } from './modeButtons';

type Props = { lesson: Lesson; onBattleSelected: (battle: Battle) => void; onSelectSolo: () => void };

const SOLO_STRIP_HEIGHT = 80;

export function BattleOpponentChoice({ lesson, onBattleSelected, onSelectSolo }: Props) {
  const design = useDesign();
  const window = useAppSelector(getWindowDimensions);
  const { width, height, onLayout } = useLayout();
  const randomUser = useRandomUser(lesson);
  const [selectedUser, setSelectedUser] = useState<Opponent>();
  const [hasSlid, setHasSlid] = useState(false);
  const entrance = useAnimationValue(0);

  const backgroundColor = useLegibleGround(brighten(design.mainColor), design.mainColorText);

  const slide = () => {
    setHasSlid(true);
    Animated.spring(entrance, { toValue: 1, bounciness: 0, useNativeDriver: false }).start();
  };
  useSafeAfterAnimationsMount(slide, 75);

  const between = (from: number, to: number) => entrance.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const panel = (from: number, to: number) => [
    StyleSheet.absoluteFill,
    { transform: [{ translateX: between(from, to) }] },
  ];

  return (
    <View style={[styles.fill, { backgroundColor: brighten(design.mainColorText) }]}>
      <LessonPlayerHeader lesson={lesson} design={design} />
      <View onLayout={onLayout} style={[styles.container, window.width >= 1280 && styles.column, { backgroundColor }]}>
        <Inert when={Boolean(selectedUser)}>
          <Animated.View style={{ height: between(height / 2, Math.max(height - SOLO_STRIP_HEIGHT, 0)) }}>
            <Animated.View style={panel(0, width)}>
              <Inert when={hasSlid}>
                <BattleMode design={design} onSelectModePress={slide} />
              </Inert>
            </Animated.View>
            <Animated.View style={panel(window.width, 0)}>
              <Inert when={!hasSlid}>
                <BattleOpponentPicker
                  lesson={lesson}
                  design={design}
                  randomUser={randomUser}
                  onBattleSelected={onBattleSelected}
                  onUserSelected={setSelectedUser}
                />
              </Inert>
            </Animated.View>
          </Animated.View>
          {!selectedUser && <SoloModeButton design={design} onPress={onSelectSolo} />}
        </Inert>
        {selectedUser && (
          <BattleVersusScreen
            design={design}
            lesson={lesson}
            selectedUser={selectedUser}
            onChangeOpponent={setSelectedUser}
            onBattleSelected={onBattleSelected}
          />
        )}
      </View>
    </View>
  );
}

/** The server draws. Without an answer there is no random opponent, and nothing is said. */
function useRandomUser({ _id }: Lesson) {
  const dispatch = useAppDispatch();
  const [user, setUser] = useState<PublicUser>();
  useEffect(() => {
    const draw = dispatch(fetchLessonUsers(_id, undefined, 1))
      .pipe(ignoreFailure())
      .subscribe(({ body }) => setUser(body.results[0]));
    return () => draw.unsubscribe();
  }, [dispatch, _id]);
  return user;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  container: { flex: 1, overflow: 'hidden', ...UNSCROLLABLE },
  column: { width: 800, alignSelf: 'center' },
});
