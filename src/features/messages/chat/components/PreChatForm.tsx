import { useTranslation } from 'react-i18next';

import { editPhoneNumber } from '@core/utils/phone';
import { wrappableEmail } from '@core/utils/text';
import { Button } from '@ui/components/Button';
import { FormFieldInput } from '@ui/components/FormFieldInput';
import { FormFieldSelect } from '@ui/components/FormFieldSelect';
import { FormFieldTextArea } from '@ui/components/FormFieldTextArea';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { ReadOnlyField } from '../../components/ReadOnlyField';

interface PreChatFormProps {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
  setPhoneNumber: (value: string) => void;
  patientName: string;
  setPatientName: (value: string) => void;
  chatOption: string;
  setChatOption: (value: string) => void;
  additionalDetails: string;
  setAdditionalDetails: (value: string) => void;
  startChat: () => void;
  disabled: boolean;
}

export function PreChatForm(form: PreChatFormProps) {
  const { t } = useTranslation();
  const topics = t('screens.liveChat.chatOptions', { returnObjects: true }) as string[];
  return (
    <Column testID="pre-chat-welcome-screen" p={20} gap={16}>
      <Paragraph>{t('screens.liveChat.preChatWelcomeMessage')}</Paragraph>
      <Row flexWrap="wrap" gap={16}>
        <ReadOnlyField label={t('screens.liveChat.firstName')} value={form.firstName} />
        <ReadOnlyField label={t('screens.liveChat.lastName')} value={form.lastName} />
      </Row>
      <ReadOnlyField label={t('screens.liveChat.email')} value={wrappableEmail(form.email)} />
      <FormFieldInput
        labelText={t('screens.liveChat.phoneNumber')}
        placeholder={t('screens.liveChat.phoneNumberPlaceholder')}
        inputMode="tel"
        autoComplete="tel"
        value={form.phoneNumber}
        onChangeText={(text) => form.setPhoneNumber(editPhoneNumber(text, form.phoneNumber))}
      />
      <FormFieldInput
        labelText={t('screens.liveChat.patientName')}
        placeholder={t('screens.liveChat.patientNamePlaceholder')}
        autoCapitalize="words"
        value={form.patientName}
        onChangeText={form.setPatientName}
      />
      <FormFieldSelect
        labelText={t('screens.liveChat.howCanWeHelpYou')}
        placeholder={t('screens.liveChat.selectPlaceholder')}
        items={topics.map((topic) => ({ label: topic, value: topic }))}
        value={form.chatOption}
        onValueChange={form.setChatOption}
      />
      <FormFieldTextArea
        labelText={t('screens.liveChat.additionalDetails')}
        placeholder={t('screens.liveChat.typeMessageHere')}
        maxLength={5000}
        minHeight={100}
        value={form.additionalDetails}
        onChangeText={form.setAdditionalDetails}
      />
      <Button
        mt={8}
        buttonText={t('screens.liveChat.startChat')}
        disabled={form.disabled}
        onPress={form.startChat}
      />
    </Column>
  );
}
