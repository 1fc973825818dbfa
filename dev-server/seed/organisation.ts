/** The organisation of the default settings (`app/settings.ts`). */
export const OWNER_MEMBER_ID = 'd0a4e1000000000000000001';
export const MEMBER_CONFIG_ID = 'd0a4e1000000000000000002';

/** The second organisation, which has the new login and all that goes with it. */
export const HALDEN = { ownerId: '4a1de0000000000000000001', configId: '4a1de0000000000000000002', color: '#17695c' };

/** The version of the terms of use in force. */
export const TOS_VERSION = 1;

/** The seeded accounts exist on this server only, which listens on loopback and forgets everything when it stops. */
export const DEMO_ACCOUNT = {
  email: 'camille.roux@dornel.example',
  password: process.env.DEMO_PASSWORD ?? 'Learn-2-day!',
};

/** A colleague whom the demo learner has challenged. */
export const OPPONENT_EMAIL = 'hugo.lefort@dornel.example';
