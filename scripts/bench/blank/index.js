import { registerRootComponent } from 'expo';
import { StatusBar } from 'expo-status-bar';
import { createElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';

const style = { ...StyleSheet.absoluteFillObject, alignItems: 'center', justifyContent: 'center' };

registerRootComponent(() =>
  createElement(View, { style }, createElement(Text, null, 'Hello'), createElement(StatusBar)),
);
