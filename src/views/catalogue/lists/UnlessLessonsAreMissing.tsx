import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isEmpty } from '#/models/helpers/collections';
import { getPrivateLessons } from '#/models/lessons/selectors';
import { fetchAll } from '#/services/full-load/fetchAll';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { useDesign } from '#/views/components/theme/useDesign';

/**
 * Wraps what an empty list says. While the device has none of the learner's lessons, that would not be true: it shows
 * that they are on their way, or that they could not be loaded.
 */
export function UnlessLessonsAreMissing({ children }: { children: ReactNode }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const status = useAppSelector((state) => (isEmpty(getPrivateLessons(state)) ? state.loadingStatus.lessons : null));

  if (status === 'loading-error') return <LoadFailure onRetry={() => fireAndForget(dispatch(fetchAll()))} />;
  if (status !== 'loading') return children;
  return <ActivityIndicator aria-label={t('global-user:loading')} color={mainColor} style={styles.loader} />;
}

const styles = StyleSheet.create({ loader: { padding: 24 } });
