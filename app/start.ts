import '#/platform/input/GestureRoot';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { buildMainAppComponent } from '#/core/boot/buildMainAppComponent';
import { initialize } from '#/core/reporting/crashReports';
import { hostPage } from '#/platform/browser/hostPage';
import { buildAppCreationParams } from './buildAppCreationParams';
import { editionConfig } from './editionConfig';
import { settings } from './settings';

const App = buildMainAppComponent({ ...buildAppCreationParams(settings, editionConfig), ...hostPage.takeHostParams() });

initialize(settings);

AppRegistry.registerComponent('Tavrello', () => App);
// The native projects that Expo writes, and the web page, start the component named "main".
registerRootComponent(App);
