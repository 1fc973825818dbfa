/*
 * Gathers what the page needs from the store and hands it to the message, the demo panel and the
 * footer as props. On mount it asks for the demo groups; while that request is loading a loader
 * takes the whole page, and afterwards the panel appears only if groups were found.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { resultsOf } from '#/models/helpers/shapes';
import { getCurrentAppVersion, hasSupportEmail } from '#/models/launch/appInfo';
import { logOutKnowingly } from '#/services/app-context/logOutKnowingly';
import { fetchDemoGroups } from '#/services/groups/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { white } from '#/views/components/theme/palette';
import { PageLoader } from '../../root/PageLoader';
import { DemoAccessPanel } from './DemoAccessPanel';
import { NoGroupAccessFooter } from './NoGroupAccessFooter';
import { NoGroupAccessMessage } from './NoGroupAccessMessage';

/** What a learner sees who belongs to no group, and so has no content. */
export function NoGroupAccess({ design }: { design: Design }) {
  const dispatch = useAppDispatch();
  const userProfile = useAppSelector((state) => state.userProfile);
  // Only 'loading' brings up the loader. A failed request therefore still gives the page, with its
  // button to log out.
  const isLoading = useAppSelector((state) => state.userGroups.demoStatus === 'loading');
  // An empty list leaves out the panel and nothing else.
  const hasDemoGroups = useAppSelector((state) => resultsOf(state.userGroups.demoGroups).length > 0);
  const appVersion = useAppSelector(getCurrentAppVersion);
  const needsSupportEmail = useAppSelector(hasSupportEmail);

  // A layout effect runs before the first paint, so a loading status set during the dispatch
  // replaces the page before it is seen. With useEffect the page could flash up first. As dispatch
  // keeps its identity, the request goes out once per mount.
  useLayoutEffect(() => {
    fireAndForget(dispatch(fetchDemoGroups()));
  }, [dispatch]);

  return (
    <View style={styles.page}>
      {isLoading ? (
        <PageLoader color={design.mainColor} size={60} />
      ) : (
        <>
          <ScrollView bounces={false} contentContainerStyle={[styles.content, { backgroundColor: design.mainColor }]}>
            <NoGroupAccessMessage
              userProfile={userProfile}
              logOut={() => dispatch(logOutKnowingly({ fromGate: true }))}
            />
            {hasDemoGroups && <DemoAccessPanel design={design} style={styles.demo} />}
          </ScrollView>
          <NoGroupAccessFooter design={design} appVersion={appVersion} needsSupportEmail={needsSupportEmail} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  content: { flexGrow: 1 },
  demo: { paddingBottom: 70 },
});
