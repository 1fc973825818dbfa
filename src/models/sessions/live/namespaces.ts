/** Where participants follow a session, and where anybody asks for it. */
export const LEARNER_NAMESPACE = '/v1/learner/learning-session';

/** Where presenters lead it. */
export const MEMBER_NAMESPACE = '/v1/member/learning-session';
