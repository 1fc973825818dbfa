/*
 * Wraps the list of authors in one of two containers, a centred modal or a bottom sheet, each
 * inside a portal. The caller mounts one of them to open the list and unmounts it in onClose. That
 * same callback serves the portal's failure, the container's own ways of closing and the press on
 * a profile, so the caller's open flag is cleared in each case.
 */
import { StyleSheet } from 'react-native';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import type { Author } from '#/models/authors/author';
import { useAppSelector } from '#/store/hooks';
import { BottomSheet } from '#/views/components/modals/BottomSheet';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { LessonAuthorsList, useAuthorsTitle } from './LessonAuthorsList';

type Props = { authors: readonly Author[]; enableGoToProfile?: boolean; onClose: () => void };

const PORTAL_NAME = 'lesson-authors-portal';

export function AuthorsListLarge({ onClose, ...list }: Props) {
  const title = useAuthorsTitle(list.authors);
  return (
    <LoggedPortal name={PORTAL_NAME} onFailure={onClose}>
      <SimpleModal label={title} showCloseBtn onClose={onClose} containerStyle={styles.modal}>
        <LessonAuthorsList {...list} goToProfile={onClose} />
      </SimpleModal>
    </LoggedPortal>
  );
}

export function AuthorsListSmall({ onClose, ...list }: Props) {
  const title = useAuthorsTitle(list.authors);
  // Read through the selector, so the sheet follows a rotation or resize: a window 800 high gives
  // a sheet of 400.
  const { height } = useAppSelector(getWindowDimensions);
  return (
    <LoggedPortal name={PORTAL_NAME} onFailure={onClose}>
      <BottomSheet label={title} height={height / 2} dragFromTopOnly onSwipeClose={onClose} onOverlayPress={onClose}>
        <LessonAuthorsList {...list} isSmall goToProfile={onClose} />
      </BottomSheet>
    </LoggedPortal>
  );
}

const styles = StyleSheet.create({ modal: { maxHeight: 450 } });
