import '@resources/dateLocale';

import { runMemberSagas } from '../memberSagas';
import { store } from '../store';

export { BottomTabNavigator } from './BottomTabNavigator';

// This module is the entry of the chunk that loads after the sign-in screen.
runMemberSagas(store);
