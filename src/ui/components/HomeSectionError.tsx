import { useTranslation } from 'react-i18next';

import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { Button } from './Button';

interface HomeSectionErrorProps {
  title: string;
  body: string;
  buttonText?: string;
  /** Without it there is no button. */
  onPress?: () => void;
}

/** Error state for a dashboard section that failed to load, with a retry action. */
export const HomeSectionError = ({ title, body, buttonText, onPress }: HomeSectionErrorProps) => {
  const { t } = useTranslation();
  return (
    <Column
      role="alert"
      p="$3"
      borderRadius={8}
      borderWidth={1}
      borderColor="$cardBorderColor"
      bg="$cardBackground"
      testID="home-section-error-container"
    >
      <Paragraph size="$4" fontWeight="700" textAlign="center">
        {title}
      </Paragraph>
      <Paragraph size="$3" textAlign="center" mt={16}>
        {body}
      </Paragraph>
      {onPress && (
        <Button
          variant="secondary"
          minWidth="35%"
          alignSelf="center"
          mt={24}
          buttonText={buttonText || t('components.homeSectionError.tryAgain')}
          onPress={onPress}
        />
      )}
    </Column>
  );
};
