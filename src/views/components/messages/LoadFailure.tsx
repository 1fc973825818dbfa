/*
 * Shows a general error text under a cloud icon, inside a live region with the alert role so that
 * it can be announced. The retry button appears only when `onRetry` is given.
 */
import CloudOff from 'lucide-react-native/icons/cloud-off';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { RoundedButton } from '../buttons/RoundedButton';
import { lineIcon } from '../icons/icon';
import { LiveRegion } from '../text/LiveRegion';
import { ErrorContent } from './ErrorContent';

/**
 * Made once, outside the component: a new component type on each render would make React mount the
 * icon afresh.
 */
const FailureIcon = lineIcon(CloudOff, { strokeWidth: 1.5 });

/** Stands where a list would, when its request has failed and nothing of it is stored. */
export function LoadFailure({ onRetry, style }: { onRetry?: () => void; style?: StyleProp<ViewStyle> }) {
  // Both the message and the button's text come from the translations; callers can't replace them.
  const t = useTranslation();
  return (
    <LiveRegion role="alert" style={[styles.root, style]}>
      <ErrorContent Illustration={FailureIcon} imageStyle={styles.icon} text={t('global-user:toast.error')}>
        {onRetry && (
          <RoundedButton look="secondary" text={t('global-user:retry')} onPress={onRetry} btnStyle={styles.button} />
        )}
      </ErrorContent>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  root: { padding: 24 },
  icon: { width: 44, height: 44 },
  button: { minWidth: 140 },
});
