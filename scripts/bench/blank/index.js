/*
 * Shows one centred word and a status bar, without state, navigation or data, as a bare Expo
 * application.
 */
import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { StatusBar, StyleSheet, Text, View } from 'react-native';

const style = { ...StyleSheet.absoluteFillObject, alignItems: 'center', justifyContent: 'center' };

registerRootComponent(() =>
  createElement(View, { style }, createElement(Text, null, 'Hello'), createElement(StatusBar)),
);
