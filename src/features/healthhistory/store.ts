export { myHealthHistoryApi } from './api';
