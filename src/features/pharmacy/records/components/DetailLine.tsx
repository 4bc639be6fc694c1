import { CardDetailItem } from '@ui/components/CardDetailItem';

interface DetailLineProps {
  label: string;
  value?: string | number | null;
  isSingleLined?: boolean;
}

/** "Label: value". Renders nothing for a missing value, an empty string or 0. */
export const DetailLine = ({ label, value, isSingleLined }: DetailLineProps) => (
  <CardDetailItem label={`${label}:`} value={value || undefined} isSingleLined={isSingleLined} />
);
