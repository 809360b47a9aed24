import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest } from 'expo/config-plugins';

// Firebase's plugins refuse to build without this file, and the application runs without Firebase:
// push messages, remote configuration and analytics are then switched off.
const googleServices = process.env.GOOGLE_SERVICES_JSON ?? './google-services.json';
const hasFirebase = existsSync(googleServices);

const accent = '#5856D6';
const location = 'Norvik compares your location with the job site when you clock in or out.';
const camera = 'Norvik takes a photo when you clock in, and photos for chats and posts.';
const photos = 'Norvik sends the photos that you choose.';
const contacts = 'Norvik lets you choose colleagues to invite from your contacts.';

/** Where a photo is cut to a square, with the colours of the theme. */
const cropperColors = (ground: string, tint: string) => ({
  cropToolbarColor: ground,
  cropToolbarIconColor: tint,
  cropToolbarActionTextColor: tint,
  cropBackButtonIconColor: tint,
  cropBackgroundColor: ground,
});

const config: ExpoConfig = {
  name: 'Norvik',
  slug: 'norvik',
  scheme: 'norvik',
  version: '1.0.0',
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/icon.png',
  android: {
    package: 'app.norvik',
    versionCode: 1,
    adaptiveIcon: { foregroundImage: './assets/adaptive-foreground.png', backgroundColor: accent },
    permissions: [
      'ACCESS_FINE_LOCATION',
      'ACCESS_WIFI_STATE',
      'POST_NOTIFICATIONS',
      'READ_CONTACTS',
      // Or the reminder before the end of a break may come an hour late.
      'SCHEDULE_EXACT_ALARM',
    ],
    blockedPermissions: [
      // The contacts' plugin asks for it, and the application only reads them.
      'android.permission.WRITE_CONTACTS',
      // Expo's template asks for it, and the application draws over no other.
      'android.permission.SYSTEM_ALERT_WINDOW',
      // Firebase Analytics asks for these, and there is no advertising. `firebase.json` has the rest of its switches.
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
    ],
    // A copy brought back from a backup would sign in with an old session and send punches a second time.
    allowBackup: false,
    config: { googleMaps: { apiKey: process.env.EXPO_PUBLIC_GOOGLE_API_KEY } },
    ...(hasFirebase ? { googleServicesFile: googleServices } : {}),
  },
  ios: {
    bundleIdentifier: 'app.norvik',
    infoPlist: {
      NSLocationWhenInUseUsageDescription: location,
      NSCameraUsageDescription: camera,
      NSPhotoLibraryUsageDescription: photos,
      NSContactsUsageDescription: contacts,
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  plugins: [
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 200, backgroundColor: accent }],
    ['expo-notifications', { icon: './assets/notification.png', color: accent }],
    ['expo-camera', { cameraPermission: camera, recordAudioAndroid: false, barcodeScannerEnabled: false }],
    ['expo-contacts', { contactsPermission: contacts }],
    [
      'expo-image-picker',
      {
        photosPermission: photos,
        cameraPermission: camera,
        microphonePermission: false,
        colors: cropperColors('#FFFFFF', accent),
        dark: { colors: cropperColors('#000000', '#5E5CE6') },
      },
    ],
    ['expo-location', { locationWhenInUsePermission: location }],
    ['react-native-permissions', { iosPermissions: ['LocationWhenInUse'] }],
    // The layout has never been looked at mirrored, and no language of the application is written from the right.
    ['expo-localization', { supportsRTL: false }],
    'expo-sqlite',
    'expo-video',
    'expo-web-browser',
    'react-native-quick-crypto',
    // Uploads the source maps of each release. Without the right to it the build would end there.
    ...(process.env.SENTRY_AUTH_TOKEN ? ['@sentry/react-native'] : []),
    // Needed without Firebase too: its package and ours both name the colour of notifications, and this one decides.
    '@react-native-firebase/messaging',
    ...(hasFirebase ? ['@react-native-firebase/app', '@react-native-firebase/analytics'] : []),
  ],
};

/** A permission implies its hardware, and the shop would hide the application from devices that lack any of it. */
const optionalHardware = [
  'camera',
  'camera.autofocus',
  'location',
  'location.gps',
  'location.network',
  'wifi',
];

const markHardwareOptional = (settings: ExpoConfig) =>
  withAndroidManifest(settings, (manifest) => {
    manifest.modResults.manifest['uses-feature'] = optionalHardware.map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
    }));
    return manifest;
  });

/** Android refuses connections that aren't encrypted. */
const allowPlainConnections = (settings: ExpoConfig) =>
  withAndroidManifest(settings, (manifest) => {
    const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    $['android:usesCleartextTraffic'] = 'true';
    return manifest;
  });

// Only a build for the server on a developer's machine has such an address.
const isForPlainServer = process.env.EXPO_PUBLIC_API_ENDPOINT_ANDROID?.startsWith('http:');

export default markHardwareOptional(isForPlainServer ? allowPlainConnections(config) : config);
