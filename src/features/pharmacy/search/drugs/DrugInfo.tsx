import { useTranslation } from 'react-i18next';

import { Link } from '@ui/components/Link';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import type { DrugPriceEntry } from '../../core/types/drugs';

import { DrugBadges } from './CoverageBadge';
import { WarningBox } from './WarningBox';
import { hasRequirements } from './coverage';

interface DrugInfoProps {
  details?: DrugPriceEntry | null;
  isLoading?: boolean;
  hasError?: boolean;
  /** Opens the coverage requirements. */
  seeDetails?: () => void;
}

/** The header of the screens about one drug: its names and its coverage. */
export function DrugInfo({ details, isLoading, hasError, seeDetails }: DrugInfoProps) {
  const { t } = useTranslation();
  // The dark theme's warning box is a stronger yellow, on which the primary blue is hard to read.
  const linkColor = useIsDarkMode() ? '$secondaryBlue3' : '$primaryBlue';
  if (isLoading || hasError || !details) return null;

  const { drugName, brandDrugName, genericDrugName, covered, specialtyDrug } = details;
  const requirements = hasRequirements(details);
  return (
    <Column bg="$cardBackground" p={20} gap={12} testID="drug-info">
      <Column>
        {drugName ? <Heading size="$3">{drugName}</Heading> : null}
        {brandDrugName ? (
          <Paragraph size="$3">{`(${t('components.drugInfo.hasBrandedName')} ${brandDrugName})`}</Paragraph>
        ) : null}
        {genericDrugName ? (
          <Paragraph size="$3">{`(${t('components.drugInfo.hasGenericName')} ${genericDrugName})`}</Paragraph>
        ) : null}
      </Column>
      <DrugBadges covered={covered} requirements={requirements} specialty={specialtyDrug} />
      {covered && requirements ? (
        <WarningBox text={t('components.drugInfo.coverageRequirements')}>
          {seeDetails ? (
            <Link color={linkColor} fontWeight="700" onPress={seeDetails}>
              {t('components.drugInfo.seeDetails')}
            </Link>
          ) : null}
        </WarningBox>
      ) : null}
    </Column>
  );
}
