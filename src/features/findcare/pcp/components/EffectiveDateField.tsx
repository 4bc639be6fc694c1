import { getValidMonthlyEffectiveDates } from '@core/utils/dates';
import { FormFieldCalendar } from '@ui/components/FormFieldCalendar';
import { FormFieldSelect } from '@ui/components/FormFieldSelect';

import type { PcpMember } from '../apiTypes';
import { dayOf } from '../currentProviders';

type Rule = PcpMember['effectiveDateChangeRule'];

/** The only date that the rule allows, in the form that the calendar gives; empty if there is a choice. */
export function fixedDateOf(rule: Rule) {
  const day = dayOf(rule?.earliestDate);
  return day && day === dayOf(rule?.latestDate) ? `${day} 00:00` : '';
}

interface EffectiveDateFieldProps {
  rule: Rule;
  date: string;
  onChange: (date: string) => void;
  labelText: string;
  placeholder: string;
}

export function EffectiveDateField({ rule, date, onChange, ...texts }: EffectiveDateFieldProps) {
  // Without a rule there is no date to choose either.
  const isFixed = dayOf(rule?.earliestDate) === dayOf(rule?.latestDate);
  return rule?.selectionType === 'monthly' && !isFixed ? (
    <FormFieldSelect
      {...texts}
      items={getValidMonthlyEffectiveDates(rule.earliestDate, rule.latestDate)}
      value={date}
      onValueChange={onChange}
    />
  ) : (
    <FormFieldCalendar
      {...texts}
      date={date}
      setDate={onChange}
      fromDate={rule?.earliestDate}
      toDate={rule?.latestDate}
      disabled={isFixed}
    />
  );
}
