import { registerRootComponent } from 'expo';

import { Gallery } from './Gallery';

/** A page of its own for the development server: /src/ui/gallery/entry.bundle?platform=web&dev=true */
const group = new URLSearchParams(window.location.search).get('group');
if (group) window.history.replaceState(null, '', `/${group}`);

registerRootComponent(Gallery);
