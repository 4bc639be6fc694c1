import { CheckCircleIcon } from '@ui/icons/CheckCircleIcon';

import { type AlertProps, AlertRow, IconSquare } from './AlertRow';

export const successStyle = {
  background: '$toastSuccessBackground',
  border: '$toastSuccessBorderColor',
  color: '$toastSuccessTextColor',
  icon: (
    <IconSquare color="$toastSuccessIconBackground">
      <CheckCircleIcon size={18} color="$toastSuccessIconColor" />
    </IconSquare>
  ),
} as const;

/** A success alert. */
export const SuccessAlert = (props: AlertProps & { title?: string }) => (
  <AlertRow {...props} {...successStyle} />
);
