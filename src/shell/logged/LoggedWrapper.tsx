import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { getCompulsoryField, getDesign } from '#/models/design/selectors';
import { isUserLogged } from '#/models/user/selectors';
import { hideSearch } from '#/services/app-context/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { AppMemberSelectionGate } from '#/views/auth/organisation/AppMemberSelectionGate';
import { LessonSearchOverlay } from '#/views/catalogue/search/LessonSearchOverlay';
import { OverlayBoundary } from '#/views/components/failures/OverlayBoundary';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { ModalHost } from '#/views/components/modals/ModalHost';
import { LoggedPortalHost } from '#/views/components/portals/LoggedPortal';
import { pageBackground } from '#/views/components/theme/palette';
import { PageLoader } from '../root/PageLoader';
import { getGroupAccess, hasUnansweredCompulsoryField } from './gates';
import { DownloadProgressBanner } from './helpers/DownloadProgressBanner';
import { FollowLinkModal } from './helpers/FollowLinkModal';
import { PopupNotifications } from './helpers/PopupNotifications';
import { NoGroupAccess } from './no-group/NoGroupAccess';
import { ProfileOnboarding } from './onboarding/ProfileOnboarding';
import { PushNotificationsHandler } from './push/PushNotificationsHandler';
import { ShareContentHandler } from './share/ShareContentHandler';
import { IdentityCheckTimer, NeedLoginTimer } from './shared-device/timers';
import { useLoggedSession } from './useLoggedSession';

/** Stands around the drawer: runs the signed-in session, and holds the drawer back until the learner may see it. */
export default function LoggedWrapper({ children }: { children: ReactNode }) {
  const needsOnboarding = useAppSelector(hasUnansweredCompulsoryField);
  const isLogged = useAppSelector(isUserLogged);
  const compulsoryFields = useAppSelector(getCompulsoryField);
  if (needsOnboarding && compulsoryFields) return <ProfileOnboarding compulsoryFieldsInfo={compulsoryFields} />;
  return isLogged ? <Session>{children}</Session> : null;
}

function Session({ children }: { children: ReactNode }) {
  const design = useAppSelector(getDesign);
  const access = useAppSelector(getGroupAccess);
  const { retry } = useLoggedSession();

  return (
    <ModalHost modals={<LoggedPortalHost />}>
      <AppMemberSelectionGate>
        <IdentityCheckTimer />
        <NeedLoginTimer />
        <View style={styles.main}>
          {access === 'granted' && <WithOverlays>{children}</WithOverlays>}
          {access === 'loading' && <PageLoader color={design.mainColor} />}
          {access === 'failed' && <LoadFailure onRetry={retry} style={styles.failure} />}
          {access === 'no-group' && <NoGroupAccess design={design} />}
        </View>
        {access === 'granted' && (
          <>
            <ShareContentHandler />
            <PushNotificationsHandler />
          </>
        )}
      </AppMemberSelectionGate>
    </ModalHost>
  );
}

function WithOverlays({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const followLink = useAppSelector((state) => state.appContextNatif.followLink);
  const showSearch = useAppSelector((state) => state.appContextNatif.showSearch);
  return (
    <>
      {children}
      {!!followLink && (
        <OverlayBoundary key={followLink}>
          <FollowLinkModal followLink={followLink} />
        </OverlayBoundary>
      )}
      {showSearch && (
        <OverlayBoundary onFailure={() => dispatch(hideSearch())}>
          <LessonSearchOverlay />
        </OverlayBoundary>
      )}
      <PopupNotifications />
      {Platform.OS !== 'web' && <DownloadProgressBanner />}
    </>
  );
}

const styles = StyleSheet.create({
  main: { flex: 1, backgroundColor: pageBackground },
  failure: { flex: 1, justifyContent: 'center' },
});
