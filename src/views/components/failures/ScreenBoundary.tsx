import { useNavigation } from '@react-navigation/native';
import { type ReactNode, use, useState } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { RoundedButton } from '../buttons/RoundedButton';
import { ErrorBoundary } from '../ErrorBoundary';
import { StateKeeper } from '../hooks/useKeptState';
import { FailurePage } from './FailurePage';
import { RestartContext } from './RestartContext';

/** Around a screen: when it throws, it is reported, and the learner can try it again or leave it. */
export function ScreenBoundary({ children }: { children: ReactNode }) {
  const [attempt, setAttempt] = useState(0);
  return (
    <ErrorBoundary
      key={attempt}
      fallback={<FailedScreen hasRetried={attempt > 0} onRetry={() => setAttempt(attempt + 1)} />}
    >
      <StateKeeper>{children}</StateKeeper>
    </ErrorBoundary>
  );
}

function FailedScreen({ hasRetried, onRetry }: { hasRetried: boolean; onRetry: () => void }) {
  const t = useTranslation();
  const navigation = useNavigation();
  const restart = use(RestartContext);
  const canGoBack = navigation.canGoBack();
  // A first page that fails twice would hold the learner for ever.
  const retry = restart && hasRetried && !canGoBack ? restart : onRetry;
  return (
    <FailurePage>
      <RoundedButton look="primary" size="large" text={t('global-user:retry')} onPress={retry} />
      {canGoBack && (
        <RoundedButton look="secondary" size="large" text={t('global-user:back')} onPress={() => navigation.goBack()} />
      )}
    </FailurePage>
  );
}
