import './core/sagas/texts';

export { pharmacySagas } from './core/sagas/watchers';
