/*
 * Asks for a validation code by SMS or e-mail and hands the learner's code back for a verdict. A
 * code has to be requested before it can be checked. The four requests are public, since an
 * applicant may have no session yet. They are exported through `runAs` alone, which keeps logins,
 * passwords and codes out of the actions.
 */
import { isBoolean, isText, optional, orLeftOut, recordWith } from '#/models/helpers/shapes';
import {
  CHECK_VALIDATION_CODE,
  FETCH_USER_MOBILE_NUMBER,
  SEND_EMAIL_VALIDATION_CODE,
  SEND_SMS_VALIDATION_CODE,
} from '#/store/ActionTypes';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';
import { runAs } from './runAs';

/** A learner who is signed in already has neither a password nor a version to give. */
type Applicant = { readonly login: string; readonly password?: string; readonly cguVersion?: number };

/**
 * Both fields can be missing, and the whole answer can be undefined. The check of the answer looks
 * at the flag alone.
 */
export type CodeVerdict = { readonly validationCodeHasError?: boolean; readonly validationCodeMessage?: string };

/**
 * An answer without `digits` is accepted, and so is an empty one, so a screen must be ready to
 * show no digits.
 */
const fetchUser4LastMobileNumberDigitUrl = (login: string) =>
  apiRequest<{ digits?: string } | undefined>({
    isPublic: true,
    path: path`/public/users/${login}/mobile-info`,
    accepts: optional(recordWith({ digits: orLeftOut(isText) })),
  });

const sendSMSValidationCodeUrl = (body: Applicant) =>
  apiRequest({ method: 'POST', isPublic: true, path: path`/public/users/send-sms-code-validation`, body });

const sendEmailValidationCodeUrl = (body: Applicant) =>
  apiRequest({ method: 'POST', isPublic: true, path: path`/public/users/send-email-code-validation`, body });

/**
 * The login is part of the path and the code goes in the query. No method is named, unlike in the
 * two requests that send a code.
 */
const checkValidationCodeThenCreateUserUrl = ({ login, code }: { login: string; code: string }) =>
  apiRequest<CodeVerdict | undefined>({
    isPublic: true,
    path: path`/public/users/${login}/code-validation/secure`,
    query: { code },
    accepts: optional(recordWith({ validationCodeHasError: optional(isBoolean) })),
  });

/**
 * `runAs` takes over the builder's parameters, so a change to a builder's arguments changes the
 * action's too.
 */
export const fetchUser4LastMobileNumberDigit = runAs(FETCH_USER_MOBILE_NUMBER, fetchUser4LastMobileNumberDigitUrl);
export const sendSMSValidationCode = runAs(SEND_SMS_VALIDATION_CODE, sendSMSValidationCodeUrl);
export const sendEmailValidationCode = runAs(SEND_EMAIL_VALIDATION_CODE, sendEmailValidationCodeUrl);
export const checkValidationCodeThenCreateUser = runAs(CHECK_VALIDATION_CODE, checkValidationCodeThenCreateUserUrl);
