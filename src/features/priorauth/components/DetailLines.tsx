import { useTranslation } from 'react-i18next';

import type { priorAuthComponentTexts } from '@resources/translations/components/priorAuth';
import { CardDetailItem } from '@ui/components/CardDetailItem';

type Label = keyof typeof priorAuthComponentTexts.referralCard;

/** A labeled line for each prop, in the order given. Lines without a value are left out. */
export function DetailLines(values: Partial<Record<Label, string>>) {
  const { t } = useTranslation();
  return (Object.keys(values) as Label[]).map((label) => (
    <CardDetailItem key={label} label={`${t(`components.referralCard.${label}`)}:`} value={values[label]} />
  ));
}
