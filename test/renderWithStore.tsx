import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { getStore } from '#/store/store';

/** Draws an element over the store that the test has made last. */
export const renderWithStore = (element: ReactElement) => render(<Provider store={getStore()}>{element}</Provider>);
