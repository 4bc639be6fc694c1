import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, cleanup, configure, render } from '@testing-library/react-native';
import type { ComponentType, PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { runMemberSagas } from '@app/memberSagas';
import { createStore } from '@app/store';
import { getAPIResponseData } from '@core/api/httpClient';
import type { AppRoutes } from '@core/navigation/routes';
import { resetMemberData } from '@core/session/memberData';
import type { HomeResponse } from '@core/store/member';
import { loginSuccess, logOutSuccess, setUserResources } from '@core/store/userSlice';
import { applyHome } from '@features/session/applyHome';
import { createSandbox } from '@sandbox/app';
import type { SandboxOptions } from '@sandbox/world';
import { Stack } from '@ui/navigation/Stack';
import { LayerHost } from '@ui/overlay/Layer';

import { handleRequestsWith, holdResponses } from './network';

// The default of one second is too short for a request and a whole screen on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

let endSession: (() => void) | undefined;

afterEach(async () => {
  await cleanup();
  await act(async () => endSession?.());
  endSession = undefined;
});

/**
 * Where the tests of an area start: the app's own store with a sandbox member signed in, and a fresh sandbox that
 * handles every request in process. The session ends after each test.
 */
export async function startSandboxSession(member: string, options?: Partial<SandboxOptions>) {
  const { control, fetch } = createSandbox(options);
  /** The path of every request since the sign-in. */
  const requested: string[] = [];
  let pending = 0;
  const edits = new Map<string | RegExp, (body: never) => unknown>();

  handleRequestsWith(async (request) => {
    const { pathname } = new URL(request.url);
    requested.push(pathname);
    pending += 1;
    const response = await fetch(request).finally(() => (pending -= 1));
    const [, edit] =
      [...edits].find(([path]) =>
        typeof path === 'string' ? pathname.endsWith(path) : path.test(pathname),
      ) ?? [];
    return edit && response.ok ? Response.json(edit((await response.json()) as never)) : response;
  });

  const store = createStore({ autoBatch: false });
  runMemberSagas(store);
  endSession = () => {
    store.dispatch(logOutSuccess());
    resetMemberData();
  };
  store.dispatch(loginSuccess({ tokens: await control.signIn(member), username: member }));
  applyHome(await getAPIResponseData<HomeResponse>({ url: '/api/home' }));
  requested.length = 0;

  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

  return {
    control,
    holdResponses,
    requested,
    store,
    wrapper,

    /** Resolves once no request has been in flight for a moment. Held responses don't count. */
    async settled() {
      for (let quiet = 0; quiet < 3; quiet = pending > 0 ? 0 : quiet + 1) {
        await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
      }
    },

    /** Replaces the member's links with these URLs, by feature name. */
    linkTo(links: Readonly<Record<string, string>>) {
      const resources = Object.entries(links).map(([feature, link]) => ({ feature, link }));
      store.dispatch(setUserResources({ resources }));
    },

    /** Changes the sandbox's JSON for paths that end with `path`: for a case that no sandbox member has. */
    editResponse<Body>(path: string | RegExp, edit: (body: Body) => unknown) {
      edits.set(path, edit);
    },

    /**
     * Renders a screen, or a navigator with `{ screen, params }`, on top of a screen that reads "Previous screen".
     * Returns the navigation container.
     */
    async open(Screen: ComponentType<never>, params?: object) {
      const navigation = createNavigationContainerRef<AppRoutes>();
      const routes = [{ name: 'Login' }, { name: 'BottomTab', params }];
      await render(
        <NavigationContainer ref={navigation} initialState={{ index: 1, routes }}>
          <Stack.Navigator>
            <Stack.Screen name="Login" component={PreviousScreen} />
            <Stack.Screen name="BottomTab" component={Screen as ComponentType} />
          </Stack.Navigator>
          <LayerHost />
        </NavigationContainer>,
        { wrapper },
      );
      return navigation;
    },
  };
}

const PreviousScreen = () => <Text>Previous screen</Text>;

export type SandboxSession = Awaited<ReturnType<typeof startSandboxSession>>;
