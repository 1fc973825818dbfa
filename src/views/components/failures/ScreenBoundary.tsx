import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { RoundedButton } from '../buttons/RoundedButton';
import { ErrorBoundary } from '../ErrorBoundary';
import { FailurePage } from './FailurePage';

/** Around a screen: when it throws, it is reported, and the learner can try it again or leave it. */
export function ScreenBoundary({ children }: { children: ReactNode }) {
  const [attempt, setAttempt] = useState(0);
  return (
    <ErrorBoundary key={attempt} fallback={<FailedScreen onRetry={() => setAttempt(attempt + 1)} />}>
      {children}
    </ErrorBoundary>
  );
}

function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const t = useTranslation();
  const navigation = useNavigation();
  return (
    <FailurePage>
      <RoundedButton look="primary" size="large" text={t('global-user:retry')} onPress={onRetry} />
      {navigation.canGoBack() && (
        <RoundedButton look="secondary" size="large" text={t('global-user:back')} onPress={() => navigation.goBack()} />
      )}
    </FailurePage>
  );
}
