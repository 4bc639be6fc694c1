import { CloseCircleIcon } from '@ui/icons/CloseCircleIcon';
import { Pressable } from '@ui/primitives/Pressable';

interface ClearButtonProps {
  /** Says what goes away: the sign alone doesn't. */
  'aria-label': string;
  onPress: () => void;
}

/** The circled cross at the beginning of a row. */
export const ClearButton = (props: ClearButtonProps) => (
  <Pressable {...props} width={44} height={44} alignItems="center" justifyContent="center">
    <CloseCircleIcon size={18} />
  </Pressable>
);
