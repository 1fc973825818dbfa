import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getScreenWidth } from '#/models/app-context/screenSelectors';
import type { IChallenge } from '#/models/challenge/challenge';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import { finishChallenge } from '#/navigation/actions/practice';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { ProgressBar } from '#/views/components/progress/ProgressBar';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { white } from '#/views/components/theme/palette';

type Props = { lesson: Lesson; design: Design; challenge: IChallenge };

/** When the time is over it opens the finish page, once, and so finishes the lesson under way. */
export function ChallengeCountdown({ lesson, design, challenge }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const width = useAppSelector(getScreenWidth);
  const [now, setNow] = useState(Date.now);
  const isDone = useRef(false);

  const tick = useEffectEvent(() => {
    const time = Date.now();
    setNow(time);
    if (isDone.current || secondsLeft(challenge, time) >= 0) return;
    isDone.current = true;
    dispatch(finishChallenge(lesson, challenge));
  });
  useEffect(() => {
    const timer = setInterval(() => tick(), 1000);
    return () => clearInterval(timer);
  }, []);

  const left = Math.max(secondsLeft(challenge, now), 0);
  const minutes = `${Math.floor(left / 60) % 60} ${t('global-user:minuteShort')}`;
  const seconds = `${left % 60} ${t('global-user:secondShort')}`;
  return (
    <View role="timer" style={styles.strip}>
      <ProgressBar
        progress={(now - challenge.start) / challenge.duration}
        fill={design.mainColor}
        style={[styles.bar, { width }]}
      />
      <Text style={styles.text}>{`${minutes} ${seconds} ${t('global-user:memorize.remaining')}`}</Text>
    </View>
  );
}

ChallengeCountdown.displayName = 'elapsed-time';

const secondsLeft = ({ start, duration }: IChallenge, now: number) => Math.round((duration - (now - start)) / 1000);

const styles = StyleSheet.create({
  strip: { height: 15, justifyContent: 'center', overflow: 'hidden', backgroundColor: colors.positive },
  bar: { position: 'absolute', height: 15, backgroundColor: 'transparent' },
  text: { fontSize: 12, textAlign: 'center', color: white },
});
