import type { Thunk } from '#/store/types';
import { navigate } from '../navigationService';

export const goToLogin = (): Thunk => () => navigate('Login');

export const goToCgus = (): Thunk => () => navigate('Cgus');
