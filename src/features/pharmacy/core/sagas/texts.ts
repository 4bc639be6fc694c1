import { registerTexts } from '@resources/i18n';
import { pharmacyRecordsComponentTexts } from '@resources/translations/components/pharmacyRecords';
import { pharmacyTexts } from '@resources/translations/screens/pharmacy';

const { notesBottomSheet } = pharmacyRecordsComponentTexts;
const { pharmacyReminders } = pharmacyTexts;

registerTexts({ screens: { pharmacyReminders }, components: { notesBottomSheet } });
