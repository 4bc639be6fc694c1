import '@resources/dateLocale';

import {
  type LinkingOptions,
  NavigationContainer,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationProp } from '@react-navigation/native-stack';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { Provider as StoreProvider } from 'react-redux';

import { appSlice } from '@core/store/appSlice';
import { registerTexts } from '@resources/i18n';
import { memberTexts } from '@resources/translations/member';
import { BaseScreen } from '@ui/components/BaseScreen';
import { DateRangeHost } from '@ui/components/DateRangeHost';
import { ListItem } from '@ui/components/ListItem';
import { Toast } from '@ui/components/Toast';
import { LayerHost } from '@ui/overlay/Layer';
import { ThemeProvider } from '@ui/theme/ThemeProvider';

import { groups } from './groups';

registerTexts(memberTexts);

const names = Object.keys(groups);
const store = configureStore({ reducer: combineReducers({ app: appSlice.reducer }) });
const Stack = createNativeStackNavigator();

/** On web, each group has its own URL, such as /fields. */
const linking: LinkingOptions<ParamListBase> = {
  prefixes: [],
  config: {
    initialRouteName: 'contents',
    screens: Object.fromEntries([['contents', ''], ...names.map((name) => [name, name])]),
  },
};

const Contents = () => {
  const { navigate } = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  return (
    <BaseScreen screenTitle="Interface kit" showBackButton={false}>
      {names.map((name) => (
        <ListItem key={name} title={name} onPress={() => navigate(name)} />
      ))}
    </BaseScreen>
  );
};

/** Every component in every state, for development and browser tests. */
export const Gallery = () => (
  <StoreProvider store={store}>
    <ThemeProvider>
      <NavigationContainer linking={linking}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="contents" component={Contents} />
          {names.map((name) => (
            <Stack.Screen key={name} name={name} component={groups[name]} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <LayerHost />
      <DateRangeHost />
      <Toast />
    </ThemeProvider>
  </StoreProvider>
);
