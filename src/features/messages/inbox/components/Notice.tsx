import { SuccessBanner } from '@ui/components/SuccessBanner';
import { Column } from '@ui/primitives/Box';

export const Notice = ({ text, onClose }: { text?: string; onClose: () => void }) =>
  text ? (
    <Column px={20} py={12}>
      <SuccessBanner testID="success-banner" description={text} onPress={onClose} />
    </Column>
  ) : null;
