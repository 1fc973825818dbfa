/*
 * Starts the gallery: creates the store, gives it a design and a signed-in learner, then registers
 * the root component. The store comes first because Gallery fetches it while rendering.
 */
import { registerRootComponent } from 'expo';
import { DEFAULT_DESIGN } from '#/models/design/design';
import { FETCH_USER_PROFILE, OVERRIDE_DEFAULT_DESIGN } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import { Gallery } from './Gallery';
import { options } from './kit';

const { dispatch } = initStore();

dispatch({
  type: OVERRIDE_DEFAULT_DESIGN,
  overrideDesign: {
    ...DEFAULT_DESIGN,
    mainColor: '#3B3B8D',
    highContrast: { mainHighContrastColor: '#000000', mainHighContrastColorText: '#FFFFFF' },
  },
});
// `?contrast` sets the learner's own preference, so high contrast arrives through the profile.
dispatch({
  type: resolve(FETCH_USER_PROFILE),
  payload: { _id: 'learner', firstName: 'Camille', lastName: 'Martin', highContrastMode: options.has('contrast') },
  originalData: undefined,
});

registerRootComponent(Gallery);
