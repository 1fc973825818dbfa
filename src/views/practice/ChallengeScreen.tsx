import { useState } from 'react';
import Svg, { Path } from 'react-native-svg';
import { useTranslation } from '#/i18n/useTranslation';
import { explainNothingToPractise, playInChallenge } from '#/navigation/actions/practice';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppDispatch } from '#/store/hooks';
import { IconBox, type IconProps } from '#/views/components/icons/icon';
import { DurationPanel, DurationScreen } from './DurationPanel';
import { useNextChallengeLesson } from './useNextChallengeLesson';

export function ChallengeScreen() {
  const t = useTranslation();
  return (
    <DurationScreen title={t('global-user:challenge.title')}>
      <ChallengePanel />
    </DurationScreen>
  );
}

function ChallengePanel() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { next: first, isAwaited, retry } = useNextChallengeLesson();
  const [minutes, setMinutes] = useState(5);

  const start = () => {
    if (retry) {
      defaultErrorToast();
      return retry();
    }
    if (!first) return dispatch(explainNothingToPractise('objective'));
    dispatch(playInChallenge(first, { duration: minutes * 60_000, start: Date.now() }));
  };

  return (
    <DurationPanel
      Drawing={ChallengeTimerIcon}
      title={t('global-user:challenge.title')}
      subtitle={t('global-user:challenge.subtitle')}
      min={5}
      max={25}
      step={5}
      value={minutes}
      format={(value) => `${value} ${t('global-user:minuteShort')}`}
      onValueChange={setMinutes}
      isAwaited={isAwaited}
      onStart={start}
    />
  );
}

/** An open dial with one hand, and the figure 5. */
function ChallengeTimerIcon({ fill, style }: IconProps) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 180 120">
        <Path
          d="M90 10a50 50 0 1 0 50 50M90 60l14-25M142 10h-17l-2 15c20-6 26 18 10 20-4 0-8-1-11-4"
          fill="none"
          stroke={fill}
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </IconBox>
  );
}
