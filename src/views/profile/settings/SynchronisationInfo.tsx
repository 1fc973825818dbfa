import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isDebugUser } from '#/models/user/userRules';
import { isRequestError } from '#/services/request/send';
import { getLastNeedSyncDate, getLastSuccessSyncDate, getLastSyncError } from '#/services/sync/synchronisation';
import { useAppSelector } from '#/store/hooks';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';
import { Text } from '#/views/components/text/Text';

/** When work last waited and when it was last sent, as of the moment when the screen came to the front. */
export function SynchronisationInfo() {
  const t = useTranslation();
  const seesErrors = useAppSelector((state) => isDebugUser(state.userProfile));
  const [{ need, success, error }, setReport] = useState(readReport);
  useFocusEffect(useStableCallback(() => setReport(readReport())));

  return (
    <View>
      <Text style={styles.line}>{`${t('global-user:parameters.lastSyncDate')} ${need}`}</Text>
      <Text style={styles.line}>{`${t('global-user:parameters.lastSuccessSyncDate')} ${success}`}</Text>
      {seesErrors && error ? (
        <Text numberOfLines={6} style={styles.line}>
          {describe(error)}
        </Text>
      ) : null}
    </View>
  );
}

const readReport = () => ({
  need: getLastNeedSyncDate(),
  success: getLastSuccessSyncDate(),
  error: getLastSyncError(),
});

/** No more than this: the rest of an error may repeat the request, and its token. */
function describe(error: unknown) {
  if (!isRequestError(error)) return error instanceof Error ? error.message : '';
  return `${JSON.stringify({ status: error.status, code: error.response?.body?.code })}-${error.message}`;
}

const styles = StyleSheet.create({ line: { fontSize: 10, lineHeight: 15, textAlign: 'center', color: '#aaa' } });
