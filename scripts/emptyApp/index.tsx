import 'expo';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
// biome-ignore lint/style/noRestrictedImports: the empty app has no TextField
import { Text, TextInput, View } from 'react-native';

const Stack = createNativeStackNavigator();

const Page = () => (
  <View>
    <Text>空白页</Text>
    <TextInput placeholder="请输入" />
  </View>
);

/** A minimal app on the same framework. The benchmarks compare the real app with it. */
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Page" component={Page} />
    </Stack.Navigator>
  </NavigationContainer>
));
