import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { finalize, switchMap } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { toList } from '#/models/helpers/collections';
import {
  filterSessions,
  getPeriodFromTodayToSemesterOptions,
  type RegistrationFilters,
} from '#/models/manager/registrationFilters';
import { getManagedUsersSessionsRegistrations } from '#/models/manager/registrations';
import { getFirstManagedGroupId, getGroupUsers } from '#/models/manager/selectors';
import { getUserName } from '#/models/user/displayNames';
import { getUserId } from '#/models/user/selectors';
import {
  fetchManagedUsers,
  fetchManagedUsersSessions,
  updateManagedUserRegistrationsStatuses,
} from '#/services/manager/actions';
import { allOf } from '#/services/request/allOf';
import { toastFailure } from '#/services/toasts/toastOnFailure';
import { useAppDispatch, useAppSelector, useAppStore } from '#/store/hooks';
import { useLoad } from '#/views/components/hooks/useLoad';
import { useMinute } from '#/views/components/hooks/useMinute';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { HeaderBar } from '#/views/components/page/header/HeaderBar';
import { white } from '#/views/components/theme/palette';
import { TeamLoader } from '../TeamLoader';
import type { TeamScreenProps } from '../teamScreenProps';
import { Registrations } from './Registrations';
import { RegistrationsContent } from './RegistrationsContent';
import { RegistrationsLarge } from './RegistrationsLarge';

/** The registrations of a group's users, for their manager to decide on. One save sends all decisions. */
export function RegistrationsRoot({ route }: TeamScreenProps<'TeamManagementRegistrations'>) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const Layout = useAppSelector(isDesktop) ? RegistrationsLarge : Registrations;
  const groupId = useAppSelector((state) => route.params?.groupId ?? getFirstManagedGroupId(state));
  const managerId = useAppSelector(getUserId);
  const users = useAppSelector((state) => getGroupUsers(state, groupId));
  const sessions = useAppSelector((state) => getManagedUsersSessionsRegistrations(state, groupId, managerId));
  const [filters, setFilters] = useState<RegistrationFilters>({});
  const [isSaving, setIsSaving] = useState(false);
  const now = useMinute();

  const fetchSessions = () => dispatch(fetchManagedUsersSessions({ userGroupId: groupId }));
  const load = useLoad(groupId, () => allOf(fetchSessions(), dispatch(fetchManagedUsers(groupId ? [groupId] : []))));

  const save = () => {
    setIsSaving(true);
    // A save sends whole sessions: an older copy would undo what was decided elsewhere meanwhile.
    fetchSessions()
      .pipe(
        switchMap(() => {
          const latest = getManagedUsersSessionsRegistrations(store.getState(), groupId, managerId);
          return dispatch(updateManagedUserRegistrationsStatuses(latest));
        }),
        switchMap(fetchSessions),
        finalize(() => setIsSaving(false)),
      )
      .subscribe({ error: toastFailure });
  };

  const shown = filterSessions(sessions, filters, now);
  const learners = toList(users)
    .filter(({ _userId }) => _userId !== managerId)
    .map((user) => ({ value: user._userId, label: getUserName(user) }));

  return (
    <View style={styles.page}>
      <HeaderBar title={t('global-user:header.teamRequests')} />
      <DesktopLayout>
        {load.isLoading ? (
          <TeamLoader />
        ) : load.hasFailed ? (
          // What is stored may be another group's, and nothing could be saved.
          <LoadFailure onRetry={load.retry} />
        ) : (
          <Layout
            filters={filters}
            onFiltersChange={setFilters}
            managedUsers={learners}
            periodOptions={getPeriodFromTodayToSemesterOptions(t)}
            nbOfRegistrations={shown.length}
          >
            <RegistrationsContent sessionRegistrations={shown} isSaving={isSaving} onSave={save} />
          </Layout>
        )}
      </DesktopLayout>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: white } });
