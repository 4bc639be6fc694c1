import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';

import { CustomDateRange } from '../components/CustomDateRange';
import { FilterOverviewCheckmark } from '../components/FilterOverviewCheckmark';
import { getEarliestSelectableDay, getQuickRangeItem } from '../dateRanges';
import { FILTER_TYPE, QUICK_RANGE_KEY } from '../model';
import { useQuickRanges } from '../useQuickRanges';

import { type SelectionProps, SelectionScreen } from './SelectionScreen';

interface FilterDateRangeScreenProps extends SelectionProps {
  title: string;
  /** The earliest record's date, or an empty string. A custom range can't begin before it. */
  minimumFromDate: string;
}

/** Selects a quick range or a custom date range. */
export const FilterDateRangeScreen = ({
  title,
  minimumFromDate,
  ...selection
}: FilterDateRangeScreenProps) => {
  const { pendingFilters, onSetPendingFilters } = selection;
  const range = pendingFilters[FILTER_TYPE.DATE_RANGE] ?? [];
  // Computed once on mount, so the ranges don't shift at midnight.
  const [quickRanges] = useState(useQuickRanges());
  const chosenQuickRange = getQuickRangeItem(range, quickRanges);
  const [isCustom, setIsCustom] = useState(range.length === 2 && !chosenQuickRange);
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
          earliest={getEarliestSelectableDay(minimumFromDate)}
          latest={lastWeek.toValue}
        />
      </ScrollView>
    </SelectionScreen>
  );
};
