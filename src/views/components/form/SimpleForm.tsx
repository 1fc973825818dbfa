/*
 * Renders a list of field definitions as a form and submits its values. `useForm` holds the
 * values, the errors and the sending state, and on each render `isFieldShown` decides from the
 * values which fields are drawn. A control reports a change through `setFieldValue`, so a choice
 * in one field can show or hide another. The confirm button calls `submitForm` and is disabled
 * while the form is not valid.
 */
import { type Ref, useImperativeHandle } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { FormValues, IFieldDefinition } from '#/models/forms/fieldDefinition';
import { getInitialValues, isFieldShown } from '#/models/forms/formValues';
import { Inert } from '#/platform/input/Inert';
import { RoundedButton } from '../buttons/RoundedButton';
import { darkBlue500, white } from '../theme/palette';
import { type FieldOptions, SimpleFormField } from './SimpleFormField';
import { type FormRules, type FormState, useForm } from './useForm';

type Props = FieldOptions &
  FormRules & {
    fields: readonly IFieldDefinition[];
    /** Read once, when the form appears. Without them, the fields start at their defaults. */
    initialValues?: FormValues;
    /** Without it, there is no cancel button. */
    onCancel?: () => void;
    /**
     * Shows the confirm button as loading but leaves the fields open to change; the form's own
     * sending is what locks them.
     */
    isLoading?: boolean;
    /**
     * Removes the button instead of greying it out. The caller can still submit through
     * `createUserFormRef`.
     */
    disableConfirmBtn?: boolean;
    confirmBtnText?: string;
    confirmBtnColor?: string;
    confirmBtnTextColor?: string;
    cancelBtnText?: string;
    cancelBtnColor?: string;
    cancelBtnTextColor?: string;
    /**
     * Gives the caller the same state and functions that the form itself uses.
     */
    createUserFormRef?: Ref<FormState>;
    containerStyle?: StyleProp<ViewStyle>;
    scrollViewContentStyle?: StyleProp<ViewStyle>;
    buttonsContainerStyle?: StyleProp<ViewStyle>;
    buttonStyle?: StyleProp<ViewStyle>;
    cancelButtonStyle?: StyleProp<ViewStyle>;
    buttonTextStyle?: StyleProp<TextStyle>;
  };

/** A form made from field definitions. A field that its conditions hide keeps its value, which is submitted too. */
export function SimpleForm({ createUserFormRef, ...props }: Props) {
  // A given `fieldContainerStyle` replaces the default margin of 20 rather than adding to it.
  const { fields, locale, mainColor, isLarge, disableClear, fieldContainerStyle = styles.field } = props;
  const t = useTranslation();
  // The two sources are not merged: any `initialValues`, even an empty object, keep the defaults
  // out.
  const form = useForm(() => props.initialValues ?? getInitialValues(fields), props);
  // Without a dependency list the handle is renewed at each render, so the caller does not read
  // old values from it.
  useImperativeHandle(createUserFormRef, () => form);

  // A field's name is its key, its value slot and its error slot at once, so names must be unique
  // within `fields`. As a key it also lets a control keep its state when a field above it appears
  // or goes. The buttons stand outside both the scrolled part and `Inert`, so they do not scroll
  // away, and cancel is not locked while the form is being sent.
  return (
    <View style={[styles.form, props.containerStyle]}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={props.scrollViewContentStyle}>
        <Inert when={form.isSubmitting} style={[styles.fields, form.isSubmitting && styles.locked]}>
          {fields
            .filter((field) => isFieldShown(field, form.values))
            .map((field) => (
              <SimpleFormField
                key={field.fieldDefinitionName}
                {...{ field, locale, mainColor, isLarge, disableClear, fieldContainerStyle }}
                value={form.values[field.fieldDefinitionName]}
                error={form.errors[field.fieldDefinitionName]}
                onChange={(value, shouldValidate) =>
                  form.setFieldValue(field.fieldDefinitionName, value, shouldValidate)
                }
                onBlur={form.validateForm}
              />
            ))}
        </Inert>
      </ScrollView>
      <View style={[styles.buttons, props.buttonsContainerStyle]}>
        {!props.disableConfirmBtn && (
          <RoundedButton
            look="primary"
            size="large"
            text={props.confirmBtnText ?? t('global-user:validate')}
            bgColor={props.confirmBtnColor ?? mainColor}
            textColor={props.confirmBtnTextColor ?? white}
            isLoading={props.isLoading || form.isSubmitting}
            disabled={!form.isValid}
            onPress={form.submitForm}
            btnStyle={[styles.button, props.buttonStyle]}
            textStyle={props.buttonTextStyle}
          />
        )}
        {props.onCancel && (
          <RoundedButton
            look="quiet"
            size="large"
            text={props.cancelBtnText ?? t('global-user:cancel')}
            bgColor={props.cancelBtnColor}
            textColor={props.cancelBtnTextColor ?? darkBlue500}
            onPress={props.onCancel}
            btnStyle={[styles.button, props.buttonStyle, props.cancelButtonStyle]}
            textStyle={props.buttonTextStyle}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flexShrink: 1, width: '100%', maxWidth: 600, alignSelf: 'center' },
  fields: { flex: 0 },
  // What was changed while it is being sent would be lost.
  locked: { opacity: 0.5, pointerEvents: 'none' },
  field: { marginBottom: 20 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 10, paddingTop: 12 },
  button: { flexShrink: 1, minWidth: 120, paddingHorizontal: 20 },
});
