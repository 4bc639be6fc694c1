import { useTranslation } from 'react-i18next';

import { LocationSearchPicture } from '@ui/pictures/LocationSearchPicture';

import { SearchHint } from '../components/SearchHint';

/** Shown before the first search. */
export function LocationMapLandingContent() {
  const { t } = useTranslation();
  return (
    <SearchHint
      image={<LocationSearchPicture />}
      lines={[
        t('components.locationMapLandingContent.line1'),
        t('components.locationMapLandingContent.line2'),
        t('components.locationMapLandingContent.line3'),
      ]}
    />
  );
}
