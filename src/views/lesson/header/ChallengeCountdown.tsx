/*
 * Puts a challenge's countdown into words and hands it to `CountdownStrip`, which does the timing
 * and the drawing and calls `describe` with the seconds left.
 */
import { useTranslation } from '#/i18n/useTranslation';
import type { IChallenge } from '#/models/challenge/challenge';
import type { Design } from '#/models/design/design';
import { CountdownStrip } from './CountdownStrip';

/** The time left of a challenge. `ChallengeEnd` ends it. */
export function ChallengeCountdown({ design, challenge }: { design: Design; challenge: IChallenge }) {
  const t = useTranslation();
  const describe = (left: number) => {
    const minutes = `${Math.floor(left / 60) % 60} ${t('global-user:minuteShort')}`;
    const seconds = `${left % 60} ${t('global-user:secondShort')}`;
    return `${minutes} ${seconds} ${t('global-user:memorize.remaining')}`;
  };
  return <CountdownStrip {...challenge} fill={design.mainColor} describe={describe} />;
}

ChallengeCountdown.displayName = 'elapsed-time';
