import type { ReactElement } from 'react';

import { getStateName } from '@core/config/region';
import { configuration } from '@platform/configuration';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { BrandMark } from './BrandMark';

/** The logo with the name of this build's region, 250x140; nothing for an unknown region. */
export const getAppStateLogo = (isDark: boolean): ReactElement | undefined => {
  const region = getStateName(configuration.CORP_STATE);
  if (!region) return undefined;
  return (
    <Column width={250} height={140} alignItems="center" justifyContent="center" gap="$1">
      <BrandMark isDark={isDark} />
      <Paragraph
        fontSize={16}
        letterSpacing={3}
        color={isDark ? '$secondaryBlue2' : '$secondaryBlue3'}
        maxFontSizeMultiplier={1}
      >
        {region}
      </Paragraph>
    </Column>
  );
};
