import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';

import type { AppRoutes } from '@core/navigation/routes';

import { Stack } from './Stack';

const Blank = () => null;

it('navigates back to a screen that is already on the stack, with the new params', async () => {
  const navigation = createNavigationContainerRef<AppRoutes>();
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Claims" component={Blank} />
        <Stack.Screen name="ClaimDetail" component={Blank} />
        <Stack.Screen name="ClaimTerms" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.navigate('ClaimDetail', { claimId: '1' }));
  await act(async () => navigation.navigate('ClaimTerms'));
  await act(async () => navigation.navigate('ClaimDetail', { claimId: '2' }));
  expect(navigation.getRootState()?.routes).toMatchObject([
    { name: 'Claims' },
    { name: 'ClaimDetail', params: { claimId: '2' } },
  ]);
});
