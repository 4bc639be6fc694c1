/** What the home dashboard needs for its paperless offer. */
export { preferencesNotSavedAlert } from './preferences/notSavedAlert';
export { usePreferencesGetStore } from './preferences/stores';
export { useEnrollPaperless } from './preferences/usePreferences';
