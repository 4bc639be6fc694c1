/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react';

import { COVERAGE_TYPE } from '@core/plan/coverageType';
import { CoverageTypeIcon } from '@ui/icons/CoverageTypeIcon';
import { getAppStateLogo } from '@ui/pictures/regionLogo';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { GalleryPage, Sample } from './GalleryPage';

type Graphic = ComponentType<{ isDarkMode?: boolean }>;

/** Loads every graphic in a folder, so new ones appear automatically. */
const loadGraphics = (modules: { keys: () => string[]; (path: string): unknown }) =>
  modules.keys().flatMap((path) => Object.entries(modules(path) as Record<string, Graphic>));

const icons = loadGraphics(
  require.context('../icons', false, /\/((?!CoverageType)[A-Z]\w*Icon|tabIcons)\.tsx$/),
);
const pictures = loadGraphics(require.context('../pictures', false, /Picture\.tsx$/));

export const IconGallery = () => {
  const isDarkMode = useIsDarkMode();
  return (
    <GalleryPage>
      <Sample name="Icons">
        <Row flexWrap="wrap" rowGap="$3">
          {icons.map(([name, Icon]) => (
            <Column key={name} minWidth="20%" alignItems="center" gap="$1">
              <Column height={25} justifyContent="center">
                <Icon isDarkMode={isDarkMode} />
              </Column>
              <Paragraph fontSize={8} textAlign="center">
                {name.replace(/Icon$/, '')}
              </Paragraph>
            </Column>
          ))}
        </Row>
      </Sample>
      <Sample name="CoverageTypeIcon">
        <Row gap="$3">
          {Object.values(COVERAGE_TYPE).map((type) => (
            <CoverageTypeIcon key={type} coverageType={type} />
          ))}
        </Row>
      </Sample>
    </GalleryPage>
  );
};

export const PictureGallery = () => (
  <GalleryPage>
    <Sample name="getAppStateLogo">{getAppStateLogo(useIsDarkMode())}</Sample>
    {pictures.map(([name, Picture]) => (
      <Sample key={name} name={name}>
        <Picture />
      </Sample>
    ))}
  </GalleryPage>
);
