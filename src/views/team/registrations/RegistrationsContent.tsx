import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getManagedUsersSessionsTableData, type TeamSession } from '#/models/manager/registrations';
import type { Id } from '#/models/types';
import { getUserId } from '#/models/user/selectors';
import { decideOnRegistration, type RegistrationDecision } from '#/services/manager/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useKeptState } from '#/views/components/hooks/useKeptState';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { Text } from '#/views/components/text/Text';
import { neutral50 } from '#/views/components/theme/palette';
import { TeamRegistrationCell } from './TeamRegistrationCell';

type Props = { sessionRegistrations: readonly TeamSession[]; isSaving: boolean; onSave: () => void };

export function RegistrationsContent({ sessionRegistrations, isSaving, onSave }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const managerId = useAppSelector(getUserId);
  const [expandedIds, setExpandedIds] = useKeptState<readonly Id[]>('open sessions', []);
  const rows = getManagedUsersSessionsTableData(sessionRegistrations, managerId);

  if (rows.length === 0) {
    return <Text style={styles.none}>{t('global-user:lessonsSessions.managers.session.registrations.notFound')}</Text>;
  }

  const toggle = (id: Id) =>
    setExpandedIds(expandedIds.includes(id) ? expandedIds.filter((other) => other !== id) : [...expandedIds, id]);
  const decide = (decision: RegistrationDecision) => {
    if (managerId) dispatch(decideOnRegistration({ ...decision, managerId }));
  };

  return (
    <View style={styles.content}>
      <UniversalFlatlist
        data={rows}
        keyExtractor={({ sessionId }) => sessionId}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <TeamRegistrationCell
            session={item}
            isExpanded={expandedIds.includes(item.sessionId)}
            onToggle={() => toggle(item.sessionId)}
            onChangeStatus={decide}
          />
        )}
      />
      <RoundedButton
        look="primary"
        size="large"
        text={t('global-user:save')}
        isLoading={isSaving}
        onPress={onSave}
        btnStyle={styles.save}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  none: { flex: 1, padding: 32, fontSize: 15, fontStyle: 'italic', textAlign: 'center', color: neutral50 },
  list: { gap: 12, padding: 16 },
  save: { margin: 16, marginTop: 8 },
});
