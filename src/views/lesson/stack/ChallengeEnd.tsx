import { useIsFocused } from '@react-navigation/native';
import type { IChallenge } from '#/models/challenge/challenge';
import type { Lesson } from '#/models/lessons/lesson';
import { finishChallenge } from '#/navigation/actions/practice';
import { useAppDispatch } from '#/store/hooks';
import { useCountdown } from '../header/useCountdown';

type Props = { lesson: Lesson; challenge: IChallenge; isAtFinish: boolean };

/**
 * Leads to the finish page when the time of a challenge is over: once, so that whoever goes back can play on. It waits
 * until the lesson is in front: a comment is not taken from its writer.
 */
export function ChallengeEnd({ lesson, challenge, isAtFinish }: Props) {
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();
  const end = () => {
    if (!isAtFinish) dispatch(finishChallenge(lesson, challenge));
  };
  useCountdown({ ...challenge, isHeld: !isInFront, onTimeout: end });
  return null;
}
