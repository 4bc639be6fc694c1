import { useTranslation } from 'react-i18next';

import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { ErrorGearsPicture } from '@ui/pictures/ErrorGearsPicture';

import { EapContent } from '../components/EapContent';
import { useEmployeeAssistanceProgram } from '../useEmployeeAssistanceProgram';

export function EmployeeAssistanceProgram() {
  const { t } = useTranslation();
  const { data, isLoading, didFail, refetch } = useEmployeeAssistanceProgram();

  const content = () => {
    if (isLoading) return <LoadingScreen />;
    if (data && !didFail) return <EapContent {...data} />;
    return (
      <ErrorScreen
        image={<ErrorGearsPicture width={115} height={180} testID="eap-error-image" />}
        heading={t('screens.eap.error.heading')}
        text={t('screens.eap.error.text')}
      />
    );
  };

  return (
    <BaseScreen screenTitle={t('screens.eap.title')} onRefresh={refetch}>
      {content()}
    </BaseScreen>
  );
}
