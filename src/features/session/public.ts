export { InactivityMonitor } from './InactivityMonitor';
export { Login } from './screens/Login';
export { TokenRefreshFail } from './screens/TokenRefreshFail';
export { isSignedInSelector, useLogout } from './useLogout';
export { prefetchBaseResources } from './baseResources';
