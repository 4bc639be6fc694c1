import { useTranslation } from 'react-i18next';

import { Badge } from '@ui/components/Badge';
import { AlertTriangleIcon } from '@ui/icons/AlertTriangleIcon';
import { CheckCircleIcon } from '@ui/icons/CheckCircleIcon';
import { CloseCircleIcon } from '@ui/icons/CloseCircleIcon';
import { Row } from '@ui/primitives/Box';

import { generateCoverageStatusVariant } from '../../core/transforms/drugTexts';

interface CoverageBadgeProps {
  covered?: boolean;
  requirements?: boolean;
}

const variants = {
  danger: {
    label: 'components.coverageBadge.notCovered',
    icon: <CloseCircleIcon size={16} color="$white" />,
  },
  warning: {
    label: 'components.coverageBadge.coveredWithRequirements',
    icon: <AlertTriangleIcon size={16} color="$textDark" />,
  },
  success: { label: 'components.coverageBadge.covered', icon: <CheckCircleIcon size={16} color="$white" /> },
};

export function CoverageBadge({ covered, requirements }: CoverageBadgeProps) {
  const { t } = useTranslation();
  const variant = generateCoverageStatusVariant(covered, requirements);
  const { label, icon } = variants[variant];
  return <Badge variant={variant} label={t(label)} icon={icon} testID={`${variant}-badge`} />;
}

/** The coverage badge, and next to it the one of a specialty drug. */
export function DrugBadges({ specialty, ...coverage }: CoverageBadgeProps & { specialty?: boolean }) {
  const { t } = useTranslation();
  return (
    <Row justifyContent="space-between" flexWrap="wrap" gap={8}>
      <CoverageBadge {...coverage} />
      {specialty ? <Badge variant="informational" label={t('components.drugInfo.specialty')} /> : null}
    </Row>
  );
}
