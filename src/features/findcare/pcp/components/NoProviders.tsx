import { useTranslation } from 'react-i18next';

import { Button } from '@ui/components/Button';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { NoResultsPicture } from '@ui/pictures/NoResultsPicture';

interface NoProvidersProps {
  isPCPSearch: boolean;
  /** Leaves room for the text in a sheet at a third of the screen. */
  isCompact?: boolean;
  onBackToSearch: () => void;
}

export function NoProviders({ isPCPSearch, isCompact, onBackToSearch }: NoProvidersProps) {
  const { t } = useTranslation();
  const key = isPCPSearch ? 'noProviders' : 'noMedicalGroups';
  return (
    <ErrorScreen
      image={isCompact ? <NoResultsPicture width={88} height={72} /> : <NoResultsPicture />}
      imageBottomSpacing={isCompact ? 8 : undefined}
      heading={t(`components.providerListContent.${key}.title`)}
      text={t(`components.providerListContent.${key}.description`)}
      belowMessageContent={
        <Button
          testID="provider-search-results-no-results-back-button"
          mt="$4"
          buttonText={t(`components.providerListContent.${key}.buttonText`)}
          onPress={onBackToSearch}
        />
      }
    />
  );
}
