import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { PublicUser } from '#/models/discussions/discussion';
import type { Id } from '#/models/types';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { SearchUserModalContent, type SearchUserModalContentProps } from './SearchUserModalContent';
import type { FetchUserFunction } from './userSearch';
import { useUserSearch } from './useUserSearch';

type Props = {
  fetchUserFunction: FetchUserFunction;
  onUserChoosed: (user: PublicUser) => void;
  onClose: () => void;
  /** A row is then a choice, and has no send button. */
  isBattle?: boolean;
  /** Those who have been sent to already. */
  selectedUsers?: readonly Id[];
};

/** Finds colleagues by name. A choice does not close it. */
export function SearchUserModal({ fetchUserFunction, onUserChoosed, ...frame }: Props) {
  const search = useUserSearch(fetchUserFunction);
  return <SearchUserModalFrame {...frame} {...search} onChoose={onUserChoosed} />;
}

type FrameProps = SearchUserModalContentProps & { onClose: () => void; children?: ReactNode };

export function SearchUserModalFrame({ onClose, children, ...content }: FrameProps) {
  const t = useTranslation();
  return (
    <SimpleModal
      label={t('global-user:modal.searchUser.title')}
      showCloseBtn
      onClose={onClose}
      containerStyle={styles.card}
    >
      {children ?? <SearchUserModalContent {...content} />}
    </SimpleModal>
  );
}

const styles = StyleSheet.create({ card: { maxHeight: 450, justifyContent: 'flex-start' } });
