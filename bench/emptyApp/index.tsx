import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

// The smallest possible app with navigation and a store: one text on one screen.
const Stack = createNativeStackNavigator();
const store = legacy_createStore((state = {}) => state);

function Empty() {
  // The app marks its screens in the same way.
  useEffect(() => void performance.mark('screen Empty'), []);
  return <Text>Nothing here</Text>;
}

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Empty" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
