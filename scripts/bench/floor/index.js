// The least that an application of our kind starts with: the navigator, gestures, Reanimated and Apollo. `Rows` is the
// least that a list like the week grid consists of.
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { memo, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

const client = new ApolloClient({ cache: new InMemoryCache(), link: new HttpLink() });
const Stack = createStackNavigator();
const navigation = createNavigationContainerRef();
// Gives scripts in the page a way to a screen by its name, such as `open('Rows')`. The ref lets
// them navigate from outside a component, once the container is mounted.
globalThis.getRemoteControl = () => ({ open: (name) => navigation.navigate(name) });

/**
 * The home bench ends its timing when the text `Sign In` shows, so both must change together.
 */
function Screen() {
  // The style is constant: nothing moves, but Reanimated's hook runs.
  const style = useAnimatedStyle(() => ({ opacity: 1 }));
  return (
    <Animated.View style={style}>
      <Text>Sign In</Text>
    </Animated.View>
  );
}

const height = 84;
/**
 * The empty first name makes room for the row's own label, so row 3 begins with `W3`.
 */
const columns = ['', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

const Row = memo(function Row({ index }) {
  return (
    <View style={{ position: 'absolute', top: index * height, height, flexDirection: 'row' }}>
      {columns.map((day) => (
        <Text key={day}>{day || `W${index}`}</Text>
      ))}
    </View>
  );
});

function Rows() {
  // An offset of 200 gives floor(200 / 84) = 2 and shows rows 2 to 8. Keys follow the index, so at
  // 252, one row further, six rows stay mounted and one is replaced.
  const [first, setFirst] = useState(0);
  return (
    <ScrollView onScroll={({ nativeEvent }) => setFirst(Math.floor(nativeEvent.contentOffset.y / height))}>
      {Array.from({ length: 7 }, (_, place) => (
        <Row key={first + place} index={first + place} />
      ))}
    </ScrollView>
  );
}

registerRootComponent(() => (
  <ApolloProvider client={client}>
    <GestureHandlerRootView style={{ flex: 1 }}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Floor" component={Screen} />
          <Stack.Screen name="Rows" component={Rows} />
        </Stack.Navigator>
      </NavigationContainer>
    </GestureHandlerRootView>
  </ApolloProvider>
));
