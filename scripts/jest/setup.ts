// What native packages need to load where there is no phone.
import 'react-native-gesture-handler/jestSetup';

process.env.EXPO_PUBLIC_STATE_PASS_PHRASE ??= 'forTestsOnly';
