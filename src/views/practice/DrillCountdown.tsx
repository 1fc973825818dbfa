import { useTranslation } from '#/i18n/useTranslation';
import { getDrillSeconds } from '#/models/revision/selectors';
import { goToMemorizeFinish } from '#/navigation/actions/practice';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { CountdownStrip } from '#/views/lesson/header/CountdownStrip';

export function DrillCountdown({ startTime }: { startTime: number }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const seconds = useAppSelector(getDrillSeconds);
  return (
    <CountdownStrip
      start={startTime}
      duration={seconds * 1000}
      fill={mainColor}
      describe={(left) => `${left} ${t('global-user:secondShort')} ${t('global-user:memorize.remaining')}`}
      onTimeout={() => dispatch(goToMemorizeFinish())}
    />
  );
}

DrillCountdown.displayName = 'elapsed-time';
