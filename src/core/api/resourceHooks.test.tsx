import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { runSaga } from 'redux-saga';

import { fetchBaseResourcesSuccess } from '@core/store/baseSlice';
import { setUserResources } from '@core/store/userSlice';
import { startSession } from '@testing/pipelineFixture';

import { useFeaturePermission, useUserResourceLink } from './resourceHooks';
import { getUserResource } from './resourceSagas';

it('finds a feature in the base resources first, by its exact name', async () => {
  const { store } = startSession();
  store.dispatch(fetchBaseResourcesSuccess({ resources: [{ feature: 'home', link: '/base-home' }] }));
  store.dispatch(
    setUserResources({
      resources: [
        { feature: 'home', link: '/home/1' },
        { feature: 'claims', link: '/claims' },
        { feature: 'empty', link: '' },
      ],
    }),
  );
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(
    () => ({
      home: useUserResourceLink('home'),
      claims: useUserResourceLink('claims'),
      other: useUserResourceLink('Claims'),
      mayClaim: useFeaturePermission('claims'),
      mayOther: useFeaturePermission('Claims'),
    }),
    { wrapper },
  );
  expect(result.current).toEqual({
    home: '/base-home',
    claims: '/claims',
    other: null,
    mayClaim: true,
    mayOther: false,
  });

  const find = (feature: string) =>
    runSaga({ getState: store.getState }, getUserResource, feature).toPromise();
  await expect(find('home')).resolves.toMatchObject({ link: '/home/1' });
  await expect(find('empty')).resolves.toBeNull();
  await expect(find('none')).resolves.toBeNull();
});
