import '#/shell/startUp';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { AppConfig } from '#/shell/AppConfig';
import { AppRoot } from '#/shell/AppRoot';

AppRegistry.registerComponent(AppConfig.name, () => AppRoot.HeadlessCheck);
// Expo's hosts know every application as "main".
registerRootComponent(AppRoot.HeadlessCheck);
