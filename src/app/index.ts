import '@platform/signIn/callback';
import './texts';

import { registerApplication } from '@platform/registration';
import { i18n } from '@resources/i18n';
import { lazyScreen } from '@ui/navigation/lazyScreen';

import { App } from './App';

/** The UI kit's gallery is only included in its own build. */
const Root =
  process.env.EXPO_PUBLIC_PAGE === 'gallery'
    ? lazyScreen(() => import('@ui/gallery/Gallery').then(({ Gallery }) => Gallery))
    : App;

registerApplication('Quillon', Root, i18n.language);
