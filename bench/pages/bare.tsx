import { createDrawerNavigator } from '@react-navigation/drawer';
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
// biome-ignore lint/style/noRestrictedImports: The page is to have nothing of the app.
import { TextInput } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider, useSelector } from 'react-redux';
import { applyMiddleware, legacy_createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { Subject } from 'rxjs';

// The yardstick of the start: the stack's three navigators and the store's libraries around one text field.

type State = { text: string };

const reducer = (state: State = { text: '' }, { text }: { type: string; text?: string }) =>
  text === undefined ? state : { text };
const store = legacy_createStore(reducer, applyMiddleware(thunk));
const typed = new Subject<string>();
typed.subscribe((text) => store.dispatch({ type: 'TYPED', text }));

const Drawer = createDrawerNavigator();
const Stack = createStackNavigator();
const Tabs = createMaterialTopTabNavigator();

function Field() {
  const text = useSelector((state: State) => state.text);
  return <TextInput aria-label="Text" value={text} onChangeText={(next) => typed.next(next)} />;
}

const InTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Field" component={Field} />
  </Tabs.Navigator>
);

const InStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="Tabs" component={InTabs} />
  </Stack.Navigator>
);

registerRootComponent(() => (
  <GestureHandlerRootView>
    <Provider store={store}>
      <NavigationContainer>
        <Drawer.Navigator>
          <Drawer.Screen name="Stack" component={InStack} />
        </Drawer.Navigator>
      </NavigationContainer>
    </Provider>
  </GestureHandlerRootView>
));
