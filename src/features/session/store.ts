export { homeApi } from './homeApi';
export { userSagas } from './sagas';
export { userApi } from './userApi';
