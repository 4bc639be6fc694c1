import { useState } from 'react';

import { openNativeMapForDirections } from '@core/utils/deviceLinks';
import { OpenErrorDialog } from '@features/map/public';
import { DETAIL_SHEET_OPEN_ERROR_CONTEXT } from '@features/map/store';
import { DirectionIcon } from '@ui/icons/DirectionIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

interface DirectionsProps {
  address: string;
  displayLeadingIcon?: boolean;
  analyticsDirectionVar?: string;
  size?: number;
}

/** An address that opens directions in the maps app. */
export function Directions({
  address,
  displayLeadingIcon,
  analyticsDirectionVar,
  size = 16,
}: DirectionsProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (!address) return null;

  const open = async () => {
    const { error } = await openNativeMapForDirections(address, { analyticsDirectionVar });
    setHasFailed(Boolean(error));
  };
  return (
    <>
      <Pressable role="link" flexDirection="row" gap={8} onPress={open}>
        {displayLeadingIcon ? (
          <Column height={24} justifyContent="center">
            <DirectionIcon width={size} height={size} />
          </Column>
        ) : null}
        <Paragraph flexShrink={1} fontSize={size} lineHeight={24} fontWeight="700" color="$buttonColor">
          {address}
        </Paragraph>
      </Pressable>
      <OpenErrorDialog
        context={hasFailed ? DETAIL_SHEET_OPEN_ERROR_CONTEXT.MAP : undefined}
        testID="provider-detail-content-error-dialog"
        onClose={() => setHasFailed(false)}
      />
    </>
  );
}
