import '#/platform/input/GestureRoot';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { hostPage } from '#/platform/browser/hostPage';
import { initialize } from '#/platform/reporting/crashReports';
import { buildMainAppComponent } from '#/shell/boot/buildMainAppComponent';
import { buildAppCreationParams } from './buildAppCreationParams';
import { editionConfig } from './editionConfig';
import { settings } from './settings';

const App = buildMainAppComponent({ ...buildAppCreationParams(settings, editionConfig), ...hostPage.takeHostParams() });

initialize(settings);

AppRegistry.registerComponent('Tavrello', () => App);
// The native projects that Expo writes, and the web page, start the component named "main".
registerRootComponent(App);
