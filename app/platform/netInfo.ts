import NetInfo from '@react-native-community/netinfo';

// Set before anyone listens: a later change would drop the listeners. The package would otherwise ask a search engine
// every few seconds whether the internet is there, and leave out the Wi-Fi network's name on iOS.
NetInfo.configure({ reachabilityShouldRun: () => false, shouldFetchWiFiSSID: true });

export const netInfo = NetInfo;
