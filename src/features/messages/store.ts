export { messageCenterApi } from './inbox/api';
