import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';

// Firebase's plugins refuse to build without this file, and the application runs without Firebase:
// analytics, remote configuration and push messages are then switched off.
const googleServices = process.env.GOOGLE_SERVICES_JSON ?? './google-services.json';
const hasFirebase = existsSync(googleServices);

const config: ExpoConfig = {
  name: 'Norvik',
  slug: 'norvik',
  scheme: 'norvik',
  version: '1.0.0',
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  android: {
    package: 'app.norvik',
    versionCode: 1,
    ...(hasFirebase ? { googleServicesFile: googleServices } : {}),
  },
  ios: { bundleIdentifier: 'app.norvik' },
  web: { bundler: 'metro', output: 'single' },
  plugins: [...(hasFirebase ? ['@react-native-firebase/app'] : [])],
};

export default config;
