import './texts';

import { setupHttpClient, httpClient } from '@core/api/httpClient';
import { DateRangeHost } from '@ui/components/DateRangeHost';
import { Toast } from '@ui/components/Toast';
import { LayerHost } from '@ui/overlay/Layer';

import { Providers } from './Providers';
import { RootNavigator } from './navigation/RootNavigator';

setupHttpClient(httpClient);

export const App = () => (
  <Providers>
    <RootNavigator />
    <LayerHost />
    <DateRangeHost />
    <Toast />
  </Providers>
);
