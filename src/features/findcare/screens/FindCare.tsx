import { useTranslation } from 'react-i18next';

import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { SkeletonContext } from '@ui/components/SkeletonContext';
import { LocationSearchPicture } from '@ui/pictures/LocationSearchPicture';
import { Column, Row } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { FindCareCard } from '../components/FindCareCard';
import { FindCareCards } from '../components/FindCareCards';
import { useFindCare } from '../useFindCare';

function SkeletonCards() {
  const { t } = useTranslation();
  return (
    <SkeletonContext value={{ isLoading: true }}>
      {[1, 2, 3, 4].map((key) => (
        <FindCareCard
          key={key}
          testID="find-care-card-skeleton"
          heading={t('screens.findCare.cards.locarra.heading')}
          text={t('screens.findCare.cards.locarra.text')}
          linkText={t('screens.findCare.cards.locarra.linkText')}
        />
      ))}
    </SkeletonContext>
  );
}

export function FindCare() {
  const { t } = useTranslation();
  const { data, isLoading, isError, refetch, handleTeledocAppPress } = useFindCare();

  return (
    <BaseScreen
      screenTitle={t('screens.findCare.title')}
      showBackButton={false}
      // The services don't change during a session, so there is nothing to refresh once they are known.
      onRefresh={data ? undefined : refetch}
    >
      {isError && !isLoading ? (
        <ErrorScreen
          testID="find-care-error"
          text={t('screens.findCare.errorDescription')}
          onRetry={refetch}
        />
      ) : (
        <Column testID="find-care-results" gap={16} pb={24}>
          <Row
            alignItems="center"
            gap={16}
            p={20}
            bg="$cardBackground"
            borderBottomWidth={1}
            borderColor="$cardBorderColor"
          >
            <LocationSearchPicture width={84} height={92} />
            <Column flex={1} gap={4}>
              <Heading fontSize={18} lineHeight={24}>
                {t('screens.findCare.findCareThatYouNeed')}
              </Heading>
              <Paragraph size="$3">{t('screens.findCare.findCareDescription')}</Paragraph>
            </Column>
          </Row>
          {data ? (
            <FindCareCards services={data} onTeladocAppPress={handleTeledocAppPress} />
          ) : (
            <SkeletonCards />
          )}
        </Column>
      )}
    </BaseScreen>
  );
}
