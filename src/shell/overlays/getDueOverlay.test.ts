import { mergeDeep } from '#/models/helpers/mergeDeep';
import { initStore } from '#/store/initStore';
import type { RootState } from '#/store/types';
import { getDueOverlay } from './getDueOverlay';

const signedIn = {
  userProfile: { _id: 'me', token: 'token', acceptedTosVersions: [] },
  appContextNatif: { _ownerMemberId: 'owner' },
};
const newTerms = { appContext: { allConfigs: [{ _id: 'config', _memberId: 'owner', tosVersion: 2 }] } };
const readingTerms = { appContext: { displayCgus: true } };
const tutorial = { appContext: { lessonTutorial: true } };

test.each<[string, object[], string | undefined]>([
  ['nothing', [], undefined],
  ['new terms, while the old ones are being read', [newTerms, readingTerms], 'terms-due'],
  ['new terms, without an organisation', [newTerms, { appContextNatif: { _ownerMemberId: null } }], undefined],
  ['new terms, inside an LMS', [newTerms, { appContext: { integrationType: 'lms' } }], undefined],
  [
    'new terms, on a shared device left alone',
    [newTerms, { appContextNatif: { showIdentityCheckModal: true } }],
    'identity-check',
  ],
  [
    'both timers of a shared device',
    [{ appContextNatif: { showIdentityCheckModal: true, showNeedLoginModal: true } }],
    'need-login',
  ],
  [
    'new terms, with the new login',
    [newTerms, { memberDesign: { defaultDesign: { memberOptions: ['new-login-app'] } } }],
    'account-validation',
  ],
  ['the tutorial', [tutorial], 'lesson-tutorial'],
  ['the tutorial, while the terms are being read', [tutorial, readingTerms], 'terms'],
])('due is %s', (_case, changes, shown) => {
  const state = [signedIn, ...changes].reduce((state, change) => mergeDeep(state, change), initStore().getState());
  expect(getDueOverlay(state as RootState)).toBe(shown);
});
