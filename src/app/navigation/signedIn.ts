// The entry of the chunk that loads after the sign-in screen.
import '../memberTexts';
import '@resources/dateLocale';

import { numberToCurrency } from '@core/utils/numbers';
import { installFocusKeeper } from '@ui/keyboard/keepFocus';
import { installMarginWheel } from '@ui/scroll/marginWheel';

import { runMemberSagas } from '../memberSagas';
import { store } from '../store';

export { BottomTabNavigator } from './BottomTabNavigator';

runMemberSagas(store);
installMarginWheel();
installFocusKeeper();

// The chunk usually loads while the member is still signing in, which is a good time for the slow first use of `Intl`.
numberToCurrency(0);
