// The least that an application of our kind starts with: the navigator, gestures, Reanimated and Apollo.
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

const client = new ApolloClient({ cache: new InMemoryCache(), link: new HttpLink() });
const Stack = createStackNavigator();

function Screen() {
  const style = useAnimatedStyle(() => ({ opacity: 1 }));
  return (
    <Animated.View style={style}>
      <Text>Sign In</Text>
    </Animated.View>
  );
}

registerRootComponent(() => (
  <ApolloProvider client={client}>
    <GestureHandlerRootView style={{ flex: 1 }}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Floor" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </GestureHandlerRootView>
  </ApolloProvider>
));
