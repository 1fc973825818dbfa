import { useTranslation } from '#/i18n/useTranslation';
import type { IChallenge } from '#/models/challenge/challenge';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import { finishChallenge } from '#/navigation/actions/practice';
import { useAppDispatch } from '#/store/hooks';
import { CountdownStrip } from './CountdownStrip';

type Props = { lesson: Lesson; design: Design; challenge: IChallenge };

/** When the time is over it opens the finish page, once, and so finishes the lesson under way. */
export function ChallengeCountdown({ lesson, design, challenge }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();

  const describe = (left: number) => {
    const minutes = `${Math.floor(left / 60) % 60} ${t('global-user:minuteShort')}`;
    const seconds = `${left % 60} ${t('global-user:secondShort')}`;
    return `${minutes} ${seconds} ${t('global-user:memorize.remaining')}`;
  };

  return (
    <CountdownStrip
      {...challenge}
      fill={design.mainColor}
      describe={describe}
      onTimeout={() => dispatch(finishChallenge(lesson, challenge))}
    />
  );
}

ChallengeCountdown.displayName = 'elapsed-time';
