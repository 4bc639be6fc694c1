/** Days are timestamps (ms) at midnight UTC. Read them in UTC to get the same day in every time zone. */
export interface CalendarConstraints {
  start: number;
  end: number;
  selectableDays: readonly number[];
}

export interface DateRequest {
  /** The initially selected day. */
  selection: number;
  calendarConstraints: CalendarConstraints;
}

export interface DateRangeRequest {
  calendarConstraints: CalendarConstraints;
}

/** Empty if the dialog was dismissed without a selection. */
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
