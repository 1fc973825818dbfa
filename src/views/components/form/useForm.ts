import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { FormErrors, FormValues } from '#/models/forms/fieldDefinition';

export type FormRules = {
  validate?: (values: FormValues) => FormErrors;
  /** The form stays busy until it is told `setSubmitting(false)`. */
  onSubmit?: (values: FormValues, form: { setSubmitting: (isSubmitting: boolean) => void }) => void;
};

export type FormState = ReturnType<typeof useForm>;

/** A form's values, its errors as of the last validation, and whether it is being sent. */
export function useForm(getFirstValues: () => FormValues, { validate, onSubmit }: FormRules) {
  const [values, setValues] = useState(getFirstValues);
  const [errors, setErrors] = useState<FormErrors>({});
  const [isSubmitting, setSubmitting] = useState(false);
  // A change, a blur and a press may all come before the next render.
  const latest = useRef(values);

  const validateForm = () => {
    const found = validate?.(latest.current) ?? {};
    setErrors(found);
    return found;
  };

  const setFieldValue = (name: string, value: unknown, shouldValidate = true) => {
    latest.current = { ...latest.current, [name]: value };
    setValues(latest.current);
    if (shouldValidate) validateForm();
  };

  const submitForm = () => {
    if (isSubmitting || hasAny(validateForm())) return;
    Keyboard.dismiss();
    setSubmitting(true);
    onSubmit?.(latest.current, { setSubmitting });
  };

  return {
    values,
    errors,
    isValid: !hasAny(errors),
    isSubmitting,
    setFieldValue,
    validateForm,
    submitForm,
    setSubmitting,
  };
}

const hasAny = (errors: FormErrors) => Object.keys(errors).length > 0;
