export const PASSWORD_STATUS = { GOOD: 'good', ERROR: 'error' } as const;

type PasswordErrorType = 'min-value' | 'upper-case' | 'lowercase-value';

export type PasswordCheck =
  | { readonly status: typeof PASSWORD_STATUS.GOOD; readonly errorTypes?: undefined }
  | { readonly status: typeof PASSWORD_STATUS.ERROR; readonly errorTypes: readonly PasswordErrorType[] };

/** There is always a result: its `status` decides. The step-by-step login has rules of its own (`isPasswordValid`). */
export function isValidPassword(password: string): PasswordCheck {
  const errorTypes: PasswordErrorType[] = [];
  if (password.length < 8) errorTypes.push('min-value');
  if (!/[A-Z]/.test(password)) errorTypes.push('upper-case');
  if (!/[a-z]/.test(password)) errorTypes.push('lowercase-value');
  return errorTypes.length === 0 ? { status: PASSWORD_STATUS.GOOD } : { status: PASSWORD_STATUS.ERROR, errorTypes };
}
