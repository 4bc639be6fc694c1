import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { openWebPage } from '@core/utils/deviceLinks';
import { PdfDocumentLink } from '@ui/components/PdfDocumentLink';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import { rxSpecialtyPharmacyLinkSelector } from '../../core/selectors/home';
import { PriceLine } from '../prices/PriceLine';

import { WarningBox } from './WarningBox';

interface SpecialtyTextProps {
  /** Called just before the list of specialty pharmacies opens. */
  onOpen?: () => void;
}

/** Completes a sentence with the link to the list of specialty pharmacies. */
function LinkedSentence({ start, onOpen }: SpecialtyTextProps & { start: string }) {
  const { t } = useTranslation();
  const linkText = t('components.specialtyDrugDetails.linkText').trimEnd();
  const url = useAppSelector(rxSpecialtyPharmacyLinkSelector);
  const open = () => {
    if (!url) return;
    onOpen?.();
    void openWebPage(url);
  };
  return (
    <Paragraph>
      {`${start.trimEnd()} `}
      <PdfDocumentLink inline name={linkText} onPress={open} />.
    </Paragraph>
  );
}

export function SpecialtyMedicine({ onOpen }: SpecialtyTextProps) {
  const { t } = useTranslation();
  return (
    <>
      <Heading>{t('components.specialtyDrugDetails.title')}</Heading>
      <LinkedSentence start={t('components.specialtyDrugDetails.paragraph1')} onOpen={onOpen} />
      <Paragraph>{t('components.specialtyDrugDetails.paragraph2')}</Paragraph>
    </>
  );
}

export function SpecialtyDisclaimer({ onOpen }: SpecialtyTextProps) {
  const { t } = useTranslation();
  return <LinkedSentence start={t('components.specialtyDrugDetails.specialtyDisclaimer')} onOpen={onOpen} />;
}

/** Takes the place of the price comparison, since specialty drugs have no prices. */
export function SpecialtyDrugDetails() {
  const { t } = useTranslation();
  return (
    <Column gap={12} px={16} pb={24} testID="specialty-drug-details">
      <WarningBox text={t('components.specialtyDrugDetails.badgeMessage')} />
      <SpecialtyMedicine />
      <Separator my={4} />
      <PriceLine
        label={t('components.specialtyDrugDetails.averageYouPay')}
        value={t('components.specialtyDrugDetails.notAvailable')}
        isBold
      />
      <SpecialtyDisclaimer />
    </Column>
  );
}
