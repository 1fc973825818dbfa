import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { finalize } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import { PORTALS } from '#/models/portals/portals';
import type { LessonSession } from '#/models/sessions/lessonSession';
import {
  getParticipation,
  getParticipationButton,
  getRegisterBtnAllowedByStatus,
} from '#/models/sessions/registrationOffer';
import type { Id } from '#/models/types';
import { editParticipation } from '#/services/lesson-sessions/participationActions';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useNow } from '#/views/components/hooks/useMinute';
import { altDangerousRed, darkBlue200 } from '#/views/components/theme/palette';
import { sessionStyles } from '../sessionStyles';

type Props = {
  session: LessonSession;
  actualUser: { readonly _id?: Id };
  /** A small red link, where leaving should not be what catches the eye. */
  isLink?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Registers, applies or unregisters. The outcome is a portal: it must outlive a button that goes with the registration. */
export function EditParticipationButton({ session, actualUser, isLink, style }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(false);
  const now = useNow();
  const button = getParticipationButton(session, actualUser, now);
  const disabled = button.isDisabled || !getRegisterBtnAllowedByStatus(getParticipation(session, actualUser, now));
  const text = t(`global-user:lessonsSessions.editParticipationButtonLabel.${button.label}`);
  const isOutlined = button.label === 'unregister';

  const onPress = () => {
    const onClose = () => dispatch(hidePortal(PORTALS.EDIT_PARTICIPATION_MODAL));
    setIsLoading(true);
    dispatch(editParticipation(session))
      .pipe(finalize(() => setIsLoading(false)))
      .subscribe((outcome) => dispatch(showPortal(PORTALS.EDIT_PARTICIPATION_MODAL, { ...outcome, onClose })));
  };

  if (isLink)
    return <LinkButton {...{ text, disabled, onPress }} textColor={disabled ? darkBlue200 : altDangerousRed} />;
  return (
    <RoundedButton
      {...{ text, disabled, isLoading, onPress }}
      look={isOutlined ? 'secondary' : 'primary'}
      size="medium"
      textColor={isOutlined && disabled ? darkBlue200 : undefined}
      textStyle={sessionStyles.label}
      textNbOfLines={2}
      btnStyle={[styles.button, style]}
    />
  );
}

const styles = StyleSheet.create({ button: { minWidth: 110, paddingHorizontal: 16 } });
