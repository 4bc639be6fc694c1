export { selectMedicalContactsPhoneNumber, useContactsStore } from './contacts';
