import { CloseCircleIcon } from '@ui/icons/CloseCircleIcon';
import { Pressable } from '@ui/primitives/Pressable';

interface ClearButtonProps {
  /** Icon-only buttons need an accessibility label; name what gets cleared. */
  'aria-label': string;
  onPress: () => void;
}

/** The circled X button at the start of a row. */
export const ClearButton = (props: ClearButtonProps) => (
  <Pressable {...props} width={44} height={44} alignItems="center" justifyContent="center">
    <CloseCircleIcon size={18} />
  </Pressable>
);
