/** Whether an organisation's devices pass from hand to hand. With `MIXED`, each user is asked. */
export const DEVICE_TYPES = { PERSONAL: 'personal', MIXED: 'mixed', SHARED: 'shared' } as const;

/** The milliseconds without activity after which a shared device asks for a new login. */
export const NEED_LOGIN_DEFAULT_DURATION = 3_600_000;

/** The same for asking whether the same person is still there. */
export const NEED_IDENTITY_CHECK_DEFAULT_DURATION = 600_000;
