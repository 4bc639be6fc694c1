import '@platform/signIn/callback';

import { registerApplication } from '@platform/registration';
import { formatLanguage, i18n } from '@resources/i18n';

import { App } from './App';
import { lazyArea } from './navigation/lazyArea';

/** The page of the interface kit is in no other build than its own. */
const Root =
  process.env.EXPO_PUBLIC_PAGE === 'gallery'
    ? lazyArea(() => import('@ui/gallery/Gallery').then(({ Gallery }) => Gallery))
    : App;

registerApplication('Quillon', Root, formatLanguage(i18n.language));
