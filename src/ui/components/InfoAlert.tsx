import { InfoIcon } from '@ui/icons/InfoIcon';
import { colorTokens } from '@ui/theme/colorTokens';

import { type AlertProps, AlertRow, IconSquare } from './AlertRow';

/** An informational alert. */
export const InfoAlert = (props: AlertProps & { title?: string }) => (
  <AlertRow
    {...props}
    background="$needAssistanceBannerBackgroundColor"
    border="$needAssistanceBannerBorderColor"
    color="$color"
    icon={
      <IconSquare color="$buttonColor" size={24}>
        <InfoIcon width={20} height={20} color={colorTokens.white} />
      </IconSquare>
    }
  />
);
