import { useTranslation } from 'react-i18next';

import { CardDetailItem } from '@ui/components/CardDetailItem';
import { Subheading } from '@ui/components/Subheading';
import { Column } from '@ui/primitives/Box';

import { isUnlimited } from '../statuses';

interface SpecialtyRequestCardProps {
  procedureCodeDescription?: string;
  procedureCode?: string;
  status?: string;
  validDates: string | null;
  visitsAllowed?: number;
}

/** One requested service of a referral. */
export function SpecialtyRequestCard({
  procedureCodeDescription,
  procedureCode,
  status,
  validDates,
  visitsAllowed,
}: SpecialtyRequestCardProps) {
  const { t } = useTranslation();
  const line = (
    label: 'procedureCode' | 'status' | 'validDates' | 'visitsAllowed',
    value?: string | number | null,
  ) => (
    <CardDetailItem label={`${t(`components.specialtyRequestCard.${label}`)}:`} value={value || undefined} />
  );
  return (
    <Column
      testID="specialty-request"
      mx={20}
      pt={16}
      pb={12}
      borderTopWidth={1}
      borderColor="$cardBorderColor"
    >
      {procedureCodeDescription ? (
        <Subheading level={3} mb={8}>
          {procedureCodeDescription}
        </Subheading>
      ) : null}
      {line('procedureCode', procedureCode)}
      {line('status', status)}
      {line('validDates', validDates)}
      {line(
        'visitsAllowed',
        isUnlimited(visitsAllowed) ? t('components.specialtyRequestCard.unlimited') : visitsAllowed,
      )}
    </Column>
  );
}
