import { useTranslation } from 'react-i18next';

import { useUserResourceLink } from '@core/api/resourceHooks';
import { getStateName } from '@core/config/region';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { openWebPage } from '@core/utils/deviceLinks';
import { configuration } from '@platform/configuration';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { ExternalButton } from '../components/ExternalButton';
import { LearnToLiveLogo } from '../components/LearnToLiveLogo';

/** Introduces the digital mental health program and opens its site. */
export function LearnToLive() {
  const { t } = useTranslation();
  const link = useUserResourceLink(RESOURCE_NAME.LEARN_TO_LIVE);
  const paragraphs = t('screens.learnToLive.content', { returnObjects: true }) as string[];
  const stateName = getStateName(configuration.CORP_STATE) ?? '';

  return (
    <BaseScreen disableRefresh screenTitle={t('screens.learnToLive.title')}>
      <Column bg="$cardBackground" px={20} py={24} gap={8}>
        <LearnToLiveLogo />
        <Heading mt={8}>{t('screens.learnToLive.heading')}</Heading>
        <Paragraph>{t('screens.learnToLive.subheading')}</Paragraph>
      </Column>
      <Column flexGrow={1} px={20} pt={20}>
        {paragraphs.map((paragraph) => (
          <Paragraph key={paragraph} mb={16}>
            {paragraph}
          </Paragraph>
        ))}
      </Column>
      <Column gap={16} px={20} pb={24}>
        <ExternalButton buttonText={t('screens.learnToLive.cta')} onPress={() => void openWebPage(link)} />
        <Paragraph size="$2" fontStyle="italic">
          {t('screens.learnToLive.disclaimer', { stateName })}
        </Paragraph>
      </Column>
    </BaseScreen>
  );
}
