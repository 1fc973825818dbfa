import type { Translate } from '#/i18n/translate';

/** Empty until both have finished, and where a score is unknown. */
export function getBattleResultText(
  t: Translate,
  battleIsConcluded: boolean,
  currentUserPoints: number,
  opponentPoints: number,
) {
  if (!battleIsConcluded || ![currentUserPoints, opponentPoints].every(Number.isFinite)) return '';
  if (currentUserPoints === opponentPoints) return t('global-user:lesson.battle.equality');
  return t(
    currentUserPoints < opponentPoints ? 'global-user:lesson.battle.loose' : 'global-user:lesson.battle.victory',
  );
}
