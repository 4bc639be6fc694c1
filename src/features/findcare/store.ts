export { findCareApi } from './api';
