import { useTranslation } from 'react-i18next';

import { ErrorScreen } from '@ui/components/ErrorScreen';
import { ClaimsEmptyPicture } from '@ui/pictures/ClaimsEmptyPicture';
import { Paragraph } from '@ui/primitives/Paragraph';

/** Empty state: the member has no claims, or none match the filters. */
export function NoClaims({ claimCount }: { claimCount: number }) {
  const { t } = useTranslation();
  if (claimCount === 0) {
    return (
      <ErrorScreen
        image={<ClaimsEmptyPicture />}
        heading={t('screens.claimsSummary.emptyStateHeading')}
        text={t('screens.claimsSummary.emptyStateSubheading')}
      />
    );
  }
  return (
    <>
      <ErrorScreen
        image={<ClaimsEmptyPicture />}
        heading={t('screens.claimsSummary.filterEmptyHeading')}
        text={t('screens.claimsSummary.filterEmptySubheading')}
      />
      {claimCount > 1 && (
        <Paragraph size="$3" textAlign="center" px={20} pb={24}>
          {t('screens.claimsSummary.filterEmptyHelpText')}
        </Paragraph>
      )}
    </>
  );
}
