import { render } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { screen } from '#/platform/system/screen';
import { configFor, startServer } from '#test/testApp';
import { buildAppCreationParams } from '../../../app/buildAppCreationParams';
import { editionConfig } from '../../../app/editionConfig';
import { buildMainAppComponent } from './buildMainAppComponent';

it('a phone is upright in each activity that android makes', async () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 3, fontScale: 1 });
  // Jest has no native views, of which this complains.
  jest.spyOn(screen, 'prepare').mockReturnValue();
  const App = buildMainAppComponent(buildAppCreationParams(configFor(await startServer()), editionConfig));
  const lock = jest.spyOn(screen, 'lockToPortrait').mockClear();
  render(<App />);
  expect(lock).toHaveBeenCalledTimes(1);
});
