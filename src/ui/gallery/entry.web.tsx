import { registerRootComponent } from 'expo';

import { Gallery } from './Gallery';

/** A page of its own for the development server: /src/ui/gallery/entry.bundle?platform=web&dev=true */
const GalleryEntry = () => {
  const address = new URLSearchParams(window.location.search);
  return <Gallery group={address.get('group') ?? 'text'} />;
};

registerRootComponent(GalleryEntry);
