import { useTranslation } from 'react-i18next';

import { AlertLayout } from '@ui/components/AlertRow';
import { Button } from '@ui/components/Button';
import { successStyle } from '@ui/components/SuccessAlert';
import { CheckCircleIcon } from '@ui/icons/CheckCircleIcon';
import { Overlay } from '@ui/overlay/Overlay';
import { OverlayCard } from '@ui/overlay/OverlayCard';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import type { DetailsKey } from '../modes';

export function ProviderUpdateSuccessMessage({ tKey }: { tKey: DetailsKey }) {
  const { t } = useTranslation();
  return (
    <AlertLayout
      {...successStyle}
      mx={20}
      mt={20}
      title={t(`screens.${tKey}.providerUpdated.badgeTitle`)}
      text={t(`screens.${tKey}.providerUpdated.badgeMessage`)}
    />
  );
}

interface ProviderUpdatedModalProps {
  tKey: DetailsKey;
  isVisible: boolean;
  onDismiss: () => void;
}

export function ProviderUpdatedModal({ tKey, isVisible, onDismiss }: ProviderUpdatedModalProps) {
  const { t } = useTranslation();
  const title = t(`screens.${tKey}.providerUpdated.modalTitle`);
  return (
    <Overlay
      testID="provider-updated-overlay-modal"
      isVisible={isVisible}
      aria-label={title}
      onClose={onDismiss}
    >
      <OverlayCard width={360} borderRadius={10}>
        <Column p={24} gap={16} alignItems="center">
          <CheckCircleIcon size={72} strokeWidth={4} color="$iconCheckedCircleColor" />
          <Heading fontSize={18} lineHeight={24} textAlign="center">
            {title}
          </Heading>
          <Paragraph textAlign="center">{t(`screens.${tKey}.providerUpdated.modalMessage`)}</Paragraph>
          <Button
            alignSelf="stretch"
            buttonText={t(`screens.${tKey}.providerUpdated.modalDismiss`)}
            onPress={onDismiss}
          />
        </Column>
      </OverlayCard>
    </Overlay>
  );
}
