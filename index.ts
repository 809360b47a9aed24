import { registerRootComponent } from 'expo';
import { FirstScreen } from '#/shell/FirstScreen';

registerRootComponent(FirstScreen);
