export { homeApi } from './homeApi';
export { userApi } from './userApi';
