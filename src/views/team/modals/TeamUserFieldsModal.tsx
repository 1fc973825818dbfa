/*
 * Shows a form for a user's fields in an animated card, checks that the required ones are filled,
 * and saves them by creating or updating. The presence of a user decides which request is sent,
 * and the outcome comes back as a toast. The form's state is reached through a ref, which serves
 * to carry typed values over to the unsubscribing question and to tell whether the form is still
 * there when a save ends. Closing goes through the transition, so the caller hears of it from
 * there.
 */
import { useRef } from 'react';
import { Animated, KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { findMissingFields } from '#/models/forms/formValues';
import { getPreferedLocale } from '#/models/language/selectors';
import type { ManagedUser } from '#/models/manager/managedUser';
import type { PortalProps } from '#/models/portals/portalProps';
import { PORTALS } from '#/models/portals/portals';
import { createUserAndFetchUserData, updateUserAndFetchUserData } from '#/services/manager/actions';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { defaultErrorToast, defaultSuccessToast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { SimpleForm } from '#/views/components/form/SimpleForm';
import type { FormRules, FormState } from '#/views/components/form/useForm';
import { Backdrop } from '#/views/components/modals/Backdrop';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { RISING_CARD, useModalTransition } from '#/views/components/modals/useModalTransition';
import { dangerousRed500, darkGrey300, divider, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { TeamUserModalHeader } from './TeamUserModalHeader';

const TEXTS = 'global-user:team.form';

/** The form in which a manager creates a user, or edits one and may unsubscribe them. */
export function TeamUserFieldsModal(props: PortalProps['team-user-fields-modal']) {
  const { fields, groupId: userGroupId, initialValues, user, onUserDeleted } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor, mainColorText } = useDesign();
  const locale = useAppSelector(getPreferedLocale) ?? undefined;
  const isLarge = useAppSelector(isLargeScreen);
  const form = useRef<FormState>(null);
  const { opacity, translateY, close, isClosed } = useModalTransition(RISING_CARD);
  // Has to stay below the hooks: returning before one of them would change their number between
  // renders, which React does not allow.
  if (isClosed) return null;

  // The caller's onClose is handed to the transition instead of being called at once, as an
  // immediate call could take the card away before it has moved out.
  const dismiss = () => close(props.onClose);
  const title = t(initialValues ? 'global-user:team.summary.editUser' : 'global-user:team.summary.newUser');

  // Builds an object from field name to message. If findMissingFields gives ["lastName"], the
  // result is { lastName: "…" } with the translated text; with nothing missing it is an empty
  // object.
  const validate: FormRules['validate'] = (values) =>
    Object.fromEntries(findMissingFields(fields, values).map((name) => [name, t(`${TEXTS}.required`)]));

  // The user, not initialValues, chooses between update and creation. The same choice makes the
  // end of the toast's translation name, Edit or Create.
  const save: FormRules['onSubmit'] = (values, { setSubmitting }) => {
    const kind = user ? 'Edit' : 'Create';
    const saving = user
      ? updateUserAndFetchUserData({ userId: user._userId, userGroupId, fields: values })
      : createUserAndFetchUserData({ userGroupId, fields: values });
    dispatch(saving).subscribe({
      // Gives the form back for another try; onSubmit is not called, so the caller learns only of
      // saves that succeeded.
      error() {
        defaultErrorToast({ text: t(`${TEXTS}.toast.error${kind}`) });
        setSubmitting(false);
      },
      complete() {
        defaultSuccessToast({ text: t(`${TEXTS}.toast.success${kind}`) });
        setSubmitting(false);
        // Once this form has been closed, the one that is open is another.
        if (form.current) props.onSubmit?.(values);
      },
    });
  };

  // Cancelling the question only hides it, while confirming hides it and then reports the
  // deletion, so the caller can react with the question already gone.
  const askToUnsubscribe = (leaver: ManagedUser) => {
    const hideQuestion = () => dispatch(hidePortal(PORTALS.TEAM_USER_DELETE_MODAL));
    const onConfirm = () => {
      hideQuestion();
      onUserDeleted?.();
    };
    // The question takes this form's place. It comes back with what has been typed.
    dispatch(showPortal(PORTALS.TEAM_USER_FIELDS_MODAL, { ...props, initialValues: form.current?.values }));
    // Sent after the form has been shown again with its current values. Those are read from the
    // ref beforehand, while this form is still mounted and can supply them.
    dispatch(showPortal(PORTALS.TEAM_USER_DELETE_MODAL, { user: leaver, onClose: hideQuestion, onConfirm }));
  };

  // Set only if there is both a user and a handler for the deletion. The form's second button then
  // leads to the question, with its own text and in red; otherwise it simply dismisses the form.
  const leaver = onUserDeleted && user;
  return (
    <ModalLayer label={title} onBack={dismiss}>
      <Backdrop opacity={opacity} onPress={dismiss} />
      <KeyboardAvoidingView behavior="padding" style={styles.centre}>
        <Animated.View style={[styles.card, { opacity, transform: [{ translateY }] }]}>
          <TeamUserModalHeader title={title} user={user} onClose={dismiss} />
          <SimpleForm
            {...{ fields, initialValues, locale, isLarge, mainColor, validate }}
            createUserFormRef={form}
            onSubmit={save}
            onCancel={leaver ? () => askToUnsubscribe(leaver) : dismiss}
            confirmBtnTextColor={mainColorText}
            cancelBtnText={leaver && t(`${TEXTS}.deactivate.deactivateUser`)}
            cancelBtnTextColor={leaver ? dangerousRed500 : darkGrey300}
            scrollViewContentStyle={styles.fields}
            buttonsContainerStyle={styles.buttons}
            buttonStyle={styles.button}
          />
        </Animated.View>
      </KeyboardAvoidingView>
    </ModalLayer>
  );
}

/**
 * The centring view covers the backdrop, and box-none lets touches beside the card pass through to
 * it, without which a press outside would no longer dismiss the form. The card is capped at 80% of
 * the height.
 */
const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, pointerEvents: 'box-none' },
  card: { width: '100%', maxWidth: 560, maxHeight: '80%', borderRadius: 12, backgroundColor: white },
  fields: { paddingHorizontal: 20, paddingTop: 8 },
  buttons: { padding: 12, borderTopWidth: 1, borderColor: divider },
  button: { minWidth: 96, paddingHorizontal: 16 },
});
