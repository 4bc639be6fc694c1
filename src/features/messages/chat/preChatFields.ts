import type { ChatEntity, PreChatField } from '@platform/chat';

const payloadField = 'MobilePayLoad_ACE__c';
const sourceField = 'ChatSource_ACE__c';

const shown = (label: string, value: string): PreChatField => ({ label, value, displayToAgent: true });

export const buildPreChatFields = (
  firstName: string,
  lastName: string,
  email: string,
  phoneNumber: string,
  patientName: string,
  helpSelection: string,
  payload: string,
  question = '',
): PreChatField[] => [
  shown('PreChatSuppliedFirstName_ACE__c', firstName),
  shown('PreChatSuppliedLastName_ACE__c', lastName),
  shown('PreChatSuppliedEmailAddress_ACE__c', email),
  shown('PreChatSuppliedPhoneNumber_ACE__c', phoneNumber),
  shown('PreChatSuppliedPatientName_ACE__c', patientName),
  shown('PreChatSuppliedHelpSelection_ACE__c', helpSelection),
  shown('PreChatSuppliedQuestion_ACE__c', question),
  { label: payloadField, value: payload, displayToAgent: false },
  shown(sourceField, 'Mobile'),
];

export const getChatEntities = (): ChatEntity[] => [
  {
    entityName: 'LiveChatTranscript',
    chatEntityFields: [
      { fieldName: payloadField, label: 'Dummy', displayedToAgent: false },
      { fieldName: sourceField, label: 'Mobile', displayedToAgent: true },
    ],
  },
];
