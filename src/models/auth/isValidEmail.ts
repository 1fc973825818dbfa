import isEmail from 'validator/lib/isEmail';

/** The strict test. The step-by-step login lets more through (`isEmailValid`). */
export const isValidEmail = (text: string) => isEmail(text);
