import { AlertCircleIcon } from '@ui/icons/AlertCircleIcon';

import { type AlertProps, AlertRow, IconSquare } from './AlertRow';

/** An error alert. */
export const DangerAlert = (props: AlertProps) => (
  <AlertRow
    {...props}
    background="$toastErrorBackground"
    border="$toastErrorBorderColor"
    color="$toastErrorTextColor"
    icon={
      <IconSquare color="$red3">
        <AlertCircleIcon size={18} color="$white" />
      </IconSquare>
    }
  />
);
