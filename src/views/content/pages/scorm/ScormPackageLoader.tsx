import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getUserProfile } from '#/models/user/selectors';
import { isDebugUser } from '#/models/user/userRules';
import { hideTokens } from '#/platform/reporting/hideTokens';
import { getPackageFolder, preparePackage } from '#/services/offline/preparePackage';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Text } from '#/views/components/text/Text';
import { newNeutral100, white } from '#/views/components/theme/palette';
import { PageFailure } from '../../frame/pageStates';
import { ScormLocalPlayer } from './ScormLocalPlayer';
import type { ScormPlayerProps } from './ScormWebView';

/** Long enough for the full hundred to be seen. */
const LINGER_MS = 250;

/** Brings a package onto the device if need be, and then plays it. */
export function ScormPackageLoader(props: ScormPlayerProps) {
  const { _id: lessonId } = props.lesson;
  const { _id: chapterId, scormContent } = props.notion;
  const url = scormContent?.url ?? '';
  const dispatch = useAppDispatch();
  const folder = useAppSelector((state) => getPackageFolder(state, url));
  const isTester = useAppSelector((state) => isDebugUser(getUserProfile(state)));
  // Nothing while there is no work to show.
  const [percent, setPercent] = useState(folder ? undefined : 0);
  const [failure, setFailure] = useState<{ error: unknown }>();

  useEffect(() => {
    if (failure) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const work = dispatch(preparePackage({ url, lessonId, chapterId })).subscribe({
      next: ({ downloadProgress, unzipProgress }) =>
        setPercent(Math.round(0.8 * downloadProgress + 0.2 * unzipProgress)),
      complete: () => {
        timer = setTimeout(() => setPercent(undefined), LINGER_MS);
      },
      error: (error) => {
        defaultErrorToast();
        setFailure({ error });
      },
    });
    return () => {
      work.unsubscribe();
      clearTimeout(timer);
    };
  }, [dispatch, url, lessonId, chapterId, failure]);

  if (failure) {
    return (
      <>
        <PageFailure onRetry={() => setFailure(undefined)} />
        {isTester && <Text style={styles.details}>{describe(failure.error)}</Text>}
      </>
    );
  }
  if (percent !== undefined) return <Progress percent={percent} />;
  return folder ? <ScormLocalPlayer {...props} folder={folder} /> : null;
}

function Progress({ percent }: { percent: number }) {
  const t = useTranslation();
  return (
    <View style={styles.progress}>
      <Text style={styles.percent}>{`${percent}%`}</Text>
      <Text style={styles.title}>{t('global-user:scorm.isLoadingTitle')}</Text>
      <Text style={styles.details}>{t('global-user:scorm.isLoadingDescription')}</Text>
    </View>
  );
}

const describe = (error: unknown) =>
  hideTokens(JSON.stringify(error instanceof Error ? { ...error, message: error.message } : { error }));

const styles = StyleSheet.create({
  progress: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 15, backgroundColor: white },
  percent: { fontSize: 66, fontWeight: '800', color: newNeutral100 },
  title: { fontSize: 16, color: newNeutral100 },
  details: { padding: 8, fontSize: 12, textAlign: 'center', color: newNeutral100 },
});
