import { RecordFilters } from '../components/RecordFilters';

export const ReferralFilters = () => <RecordFilters recordType="REFERRAL" />;
