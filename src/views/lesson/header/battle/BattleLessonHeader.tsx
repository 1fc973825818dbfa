import { StyleSheet } from 'react-native';
import { headerHeight } from '#/models/app-context/screenClasses';
import type { Battle } from '#/models/battles/battle';
import { getUserBattleLessonActive } from '#/models/battles/battleRules';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import type { Id } from '#/models/types';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { CloseLessonButton } from '../CloseLessonButton';
import { ScoreHeaderRow } from '../ScoreHeaderRow';
import { BattleScoreLine } from './BattleScoreLine';

type Props = { lesson: Lesson; currentBattle: Battle; design: Design; user: { readonly _id?: Id | null } };

export function BattleLessonHeader({ lesson, currentBattle, design, user }: Props) {
  const shown = { lesson, design, lessonActive: getUserBattleLessonActive(currentBattle, user._id) };
  return (
    <HeaderContainer style={styles.header}>
      <ScoreHeaderRow {...shown} button={<CloseLessonButton {...shown} />} />
      <BattleScoreLine {...shown} battle={currentBattle} />
    </HeaderContainer>
  );
}

const styles = StyleSheet.create({ header: { height: 2 * headerHeight, flexDirection: 'column' } });
