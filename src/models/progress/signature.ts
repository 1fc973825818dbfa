import type { Maybe } from '#/models/types';
import type { LessonActive, SessionSignature } from './lessonActive';

export const createSignature = ({ signatureBase64, _sessionId }: SessionSignature): SessionSignature => ({
  _sessionId,
  signatureBase64,
});

export const getUserSessionSignatureBase64 = (record: Maybe<LessonActive>) => record?.signature?.signatureBase64;

export const doesUserHaveSignSession = (record: Maybe<LessonActive>) =>
  getUserSessionSignatureBase64(record) !== undefined;
