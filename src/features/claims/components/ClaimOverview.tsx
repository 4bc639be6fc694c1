import { useTranslation } from 'react-i18next';

import { formattedDate } from '@core/utils/dates';
import { combineStrings } from '@core/utils/text';
import { Badge } from '@ui/components/Badge';
import { CardDetailItem } from '@ui/components/CardDetailItem';
import { Link } from '@ui/components/Link';
import { RowHalf } from '@ui/components/RowHalf';
import { Skeleton } from '@ui/components/Skeleton';
import { Subheading } from '@ui/components/Subheading';
import { PdfIcon } from '@ui/icons/PdfIcon';
import { Column, Row } from '@ui/primitives/Box';
import { useActiveTheme } from '@ui/theme/ThemeProvider';

import { claimStatusTranslationKey, getClaimBadgeVariant } from '../claimStatus';
import type { ClaimDetailRecord } from '../types';

import { ClaimCategoryIcon } from './ClaimCategoryIcon';

interface DetailItem {
  label: string;
  value?: string;
}

const renderCardDetailItem = ({ label, value }: DetailItem) => (
  <RowHalf>
    <CardDetailItem orientation="vertical" unrestrictLines label={`${label}:`} value={value} />
  </RowHalf>
);

interface ClaimOverviewProps {
  claim: ClaimDetailRecord;
  onOpenEob?: () => void;
}

/** The claim's patient, provider, date of service and status. */
export function ClaimOverview({ claim, onOpenEob }: ClaimOverviewProps) {
  const { t } = useTranslation();
  const { isTextLarge } = useActiveTheme();
  const { patient, claimStatusDescription: status, insuranceClaimCategory: category } = claim;
  const statusText = t(`components.badge.${claimStatusTranslationKey(status)}`);

  return (
    <Column bg="$cardBackground" borderBottomWidth={1} borderColor="$cardBorderColor" p={20} gap={12}>
      <Row alignItems="center" gap={8}>
        <Skeleton>
          <ClaimCategoryIcon category={category} />
        </Skeleton>
        <Skeleton flexShrink={1}>
          <Subheading flexShrink={1}>{claim.billingProvider?.name}</Subheading>
        </Skeleton>
      </Row>
      <Row>
        <Skeleton>
          <Badge label={statusText} variant={getClaimBadgeVariant(status)} />
        </Skeleton>
      </Row>
      <Row flexWrap="wrap" columnGap={16} rowGap={12}>
        {renderCardDetailItem({
          label: t('screens.claimDetail.member'),
          value: combineStrings([patient?.firstName, patient?.lastName]),
        })}
        {renderCardDetailItem({
          label: t('screens.claimDetail.serviceDate'),
          value: formattedDate(claim.billingBeginDate),
        })}
      </Row>
      <Row flexWrap="wrap" columnGap={16} rowGap={12}>
        {renderCardDetailItem({
          label: t('screens.claimDetail.claimNumber'),
          value: claim.documentControlNumber,
        })}
        {renderCardDetailItem({ label: t('screens.claimDetail.claimType'), value: category })}
      </Row>
      <Row>{renderCardDetailItem({ label: t('screens.claimDetail.claimStatus'), value: statusText })}</Row>
      {claim.eobAvailable && (
        <Row>
          <Skeleton flexShrink={1}>
            {/* Keeps the link on one line on a narrow phone: the icon overflows into the padding instead. */}
            <Row alignItems="center" gap={8} flexShrink={isTextLarge ? 1 : 0}>
              <Column flexShrink={1}>
                <Link
                  underline
                  color="$claimsLinkColor"
                  fontSize="$4"
                  disabled={!onOpenEob}
                  onPress={onOpenEob}
                >
                  {t('global.eobLinkLabel')}
                </Link>
              </Column>
              <PdfIcon />
            </Row>
          </Skeleton>
        </Row>
      )}
    </Column>
  );
}
