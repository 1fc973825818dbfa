import { useIsFocused } from '@react-navigation/native';
import Brain from 'lucide-react-native/icons/brain';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { getDrillSeconds } from '#/models/revision/selectors';
import { startMemorisation } from '#/navigation/actions/practice';
import {
  loadCompletedLessons,
  resetRevisionSession,
  startRevisionSession,
  updateRevisionSessionDuration,
} from '#/services/revision/drillActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { lineIcon } from '#/views/components/icons/icon';
import { DurationPanel, DurationScreen } from './DurationPanel';

const DrillDrawing = lineIcon(Brain, { strokeWidth: 1.1 });

export function MemorizeStartScreen() {
  const t = useTranslation();
  return (
    <DurationScreen title={t('global-user:header.memorization')}>
      <MemorizeStartContent />
    </DurationScreen>
  );
}

function MemorizeStartContent() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const seconds = useAppSelector(getDrillSeconds);

  const prepare = useEffectEvent(() => {
    // After a reload this screen mounts beneath the drill that is under way.
    if (isFocused) dispatch(resetRevisionSession());
    dispatch(loadCompletedLessons());
  });
  useEffect(() => prepare(), []);

  const format = (length: number) => {
    const rest = `${length % 60} ${t('global-user:secondShort')}`;
    return length < 60 ? rest : `${Math.floor(length / 60)} ${t('global-user:minuteShort')} ${rest}`;
  };

  return (
    <DurationPanel
      Drawing={DrillDrawing}
      title={t('global-user:memorize.title')}
      subtitle={t('global-user:memorize.subtitle')}
      min={30}
      max={150}
      step={30}
      value={seconds}
      format={format}
      hidesSlider={!isFocused}
      onValueChange={(length) => dispatch(updateRevisionSessionDuration(length))}
      onStart={() => {
        dispatch(startRevisionSession());
        dispatch(startMemorisation());
      }}
    />
  );
}
