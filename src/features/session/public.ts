export { homeApi } from './homeApi';
export { InactivityMonitor } from './InactivityMonitor';
export { userSagas } from './sagas';
export { Login } from './screens/Login';
export { TokenRefreshFail } from './screens/TokenRefreshFail';
export { useLogout } from './useLogout';
export { userApi } from './userApi';
