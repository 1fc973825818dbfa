export type PasswordMinimums = { readonly minPasswordLength?: number; readonly minVariationNumber?: number };

export const DEFAULT_MINIMUMS = { minPasswordLength: 8, minVariationNumber: 2 };

/** White space is of no kind: it counts towards the length only. */
const CHARACTER_KINDS = [/\d/, /[a-z]/, /[A-Z]/, /[^\d\sa-zA-Z]/];

export const isEmailValid = (email: string) => /^\S+@\S+\.\S+$/.test(email);

/** The rules of the step-by-step login, which an edition tunes. The other screens use `isValidPassword`. */
export function isPasswordValid(
  password: string,
  {
    minPasswordLength = DEFAULT_MINIMUMS.minPasswordLength,
    minVariationNumber = DEFAULT_MINIMUMS.minVariationNumber,
  }: PasswordMinimums = {},
) {
  const kinds = CHARACTER_KINDS.filter((kind) => kind.test(password)).length;
  return password !== '' && password.length >= minPasswordLength && kinds >= minVariationNumber;
}
