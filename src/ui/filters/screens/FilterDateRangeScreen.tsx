import { useMemo, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';

import { CustomDateRange } from '../components/CustomDateRange';
import { FilterOverviewCheckmark } from '../components/FilterOverviewCheckmark';
import { getEarliestSelectableDay, getQuickRangeItem } from '../dateRanges';
import { FILTER_TYPE, QUICK_RANGE_KEY } from '../model';
import { useQuickRanges } from '../useQuickRanges';

import { type SelectionProps, SelectionScreen } from './SelectionScreen';

type DatedRecord<Field extends string> = Readonly<Partial<Record<Field, string>>>;

interface FilterDateRangeScreenProps<Field extends string> extends SelectionProps {
  title: string;
  /** A custom range can't begin before the earliest of these. */
  listItems: readonly DatedRecord<Field>[];
  /** The record field that holds the date. */
  dateField: Field;
}

/** Selects a quick range or a custom date range. */
export const FilterDateRangeScreen = <Field extends string>({
  title,
  listItems,
  dateField,
  ...selection
}: FilterDateRangeScreenProps<Field>) => {
  const { pendingFilters, onSetPendingFilters } = selection;
  const range = pendingFilters[FILTER_TYPE.DATE_RANGE] ?? [];
  // Computed once on mount, so the ranges don't shift at midnight.
  const [quickRanges] = useState(useQuickRanges());
  const chosenQuickRange = getQuickRangeItem(range, quickRanges);
  const [isCustom, setIsCustom] = useState(range.length === 2 && !chosenQuickRange);
  const earliest = useMemo(() => getEarliestSelectableDay(listItems, dateField), [listItems, dateField]);
  const scrollView = useRef<ScrollViewInstance>(null);
  const lastWeek = quickRanges[0];

  const choose = (newRange: string[]) =>
    onSetPendingFilters({ activeFilters: { ...pendingFilters, [FILTER_TYPE.DATE_RANGE]: newRange } });

  return (
    <SelectionScreen title={title} embedInScrollView={false} {...selection}>
      <ScrollView
        ref={scrollView}
        role="radiogroup"
        // The calendars of a custom range appear below the fold.
        onContentSizeChange={() => isCustom && scrollView.current?.scrollToEnd()}
      >
        {quickRanges.map((item, position) => (
          <FilterOverviewCheckmark
            key={item.label}
            checkboxId={[
              QUICK_RANGE_KEY,
              FILTER_TYPE.DATE_RANGE,
              item.fromValue,
              item.toValue,
              position,
            ].join('-')}
            label={item.label}
            checked={!isCustom && item === chosenQuickRange}
            onCheckedChange={() => {
              setIsCustom(false);
              choose([item.fromValue, item.toValue]);
            }}
          />
        ))}
        <CustomDateRange
          checked={isCustom}
          onCheck={() => setIsCustom(true)}
          range={range}
          onRangeChange={choose}
          defaultRange={[lastWeek.fromValue, lastWeek.toValue]}
          earliest={earliest}
          latest={lastWeek.toValue}
        />
      </ScrollView>
    </SelectionScreen>
  );
};
