/** All days are midnight UTC in milliseconds: read in UTC they are the same day in every time zone. */
export interface CalendarConstraints {
  start: number;
  end: number;
  selectableDays: readonly number[];
}

export interface DateRequest {
  /** The day that is chosen when the dialog opens. */
  selection: number;
  calendarConstraints: CalendarConstraints;
}

export interface DateRangeRequest {
  calendarConstraints: CalendarConstraints;
}

/** Empty when the member closed the dialog without a choice. */
export interface DateChoice {
  selectedDate?: number;
}

export interface DateRangeChoice {
  startDate?: number;
  endDate?: number;
}

export interface DatePicker {
  showDatePicker: (request: DateRequest) => Promise<DateChoice>;
  showDateRangePicker: (request: DateRangeRequest) => Promise<DateRangeChoice>;
}
