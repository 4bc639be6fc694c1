export { pharmacySagas } from './core/sagas/watchers';
