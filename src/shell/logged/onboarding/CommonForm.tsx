/*
 * Turns the organisation's compulsory fields into a form and saves the answers for the current
 * user. One list of form fields serves both the display and the validation, so what is checked is
 * what is shown. Submitting sends the values together with the id of the selected config;
 * cancelling logs the learner out, as this form offers no way past the questions.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { CompulsoryField } from '#/models/design/memberConfig';
import { getSelectedConfig } from '#/models/design/selectors';
import { toFormFields, validateOnboardingValues } from '#/models/forms/onboardingForm';
import { logOutKnowingly } from '#/services/app-context/logOutKnowingly';
import { defaultSuccessToast } from '#/services/toasts/toast';
import { toastOnFailure } from '#/services/toasts/toastOnFailure';
import { updateUserExtDataForCurrentUser } from '#/services/user/extData';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { SimpleForm } from '#/views/components/form/SimpleForm';
import type { FormRules } from '#/views/components/form/useForm';
import { Text } from '#/views/components/text/Text';
import { darkBlue200, darkBlue400, darkBlue500 } from '#/views/components/theme/palette';

type Props = {
  compulsoryFieldsInfo: readonly CompulsoryField[];
  design: Design;
  /**
   * Any string is accepted, but the form receives 'fr' or 'en': 'fr' stays as it is, while 'de',
   * 'fr-CA' or undefined become 'en'.
   */
  locale?: string;
  isLarge?: boolean;
  customStyle?: StyleProp<ViewStyle>;
};

export function CommonForm({ compulsoryFieldsInfo, design, locale, isLarge, customStyle }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // Undefined when no config is selected, and passed on to the update as such.
  const configId = useAppSelector(getSelectedConfig)?._id;
  // Worked out from the prop at each render, so a changed list reaches the form and its validation
  // together.
  const fields = toFormFields(compulsoryFieldsInfo);

  // The form stays in its submitting state until the update completes, not merely until it emits.
  // The success toast hangs on next, so it would show once per emitted value.
  const save: FormRules['onSubmit'] = (values, { setSubmitting }) =>
    dispatch(updateUserExtDataForCurrentUser(values, configId))
      .pipe(toastOnFailure())
      .subscribe({ next: () => defaultSuccessToast(), complete: () => setSubmitting(false) });

  // An empty main colour falls back to the fixed blue just as a missing one does. The confirm
  // button keeps its dark blue whatever the design says.
  return (
    <View style={customStyle}>
      <IntroText />
      <SimpleForm
        fields={fields}
        validate={(values) => validateOnboardingValues(fields, values, t)}
        onSubmit={save}
        onCancel={() => dispatch(logOutKnowingly({ fromGate: true }))}
        locale={locale === 'fr' ? 'fr' : 'en'}
        mainColor={design.mainColor || '#154680'}
        confirmBtnColor={darkBlue500}
        isLarge={isLarge}
        fieldContainerStyle={styles.field}
        buttonStyle={styles.button}
        buttonTextStyle={styles.buttonText}
        cancelButtonStyle={styles.cancel}
      />
    </View>
  );
}

function IntroText() {
  const t = useTranslation();
  return (
    <View style={styles.intro}>
      <Text role="heading" style={styles.title}>
        {t('global-user:onboarding.title')}
      </Text>
      <Text style={styles.description}>{t('global-user:onboarding.description')}</Text>
    </View>
  );
}

/**
 * The intro stops at 400 wide and centres itself, which keeps its lines short when the form around
 * it is wider.
 */
const styles = StyleSheet.create({
  intro: { maxWidth: 400, alignSelf: 'center', gap: 12, marginBottom: 32 },
  title: { fontSize: 32, fontWeight: 'bold', textAlign: 'center', color: darkBlue500 },
  description: { fontSize: 16, textAlign: 'center', color: darkBlue400 },
  field: { marginBottom: 24 },
  button: { width: 180, height: 47, borderRadius: 8 },
  buttonText: { fontSize: 16 },
  cancel: { borderColor: darkBlue200 },
});
