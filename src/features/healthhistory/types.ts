export interface TestResult {
  testName?: string;
  testClass?: string;
  units?: string;
  testResult?: string;
}

export interface DoctorVisit {
  service?: string;
  /** In `SHORT_DATE_FORMAT_SLASH`. */
  lastServiceDate?: string;
  lastServiceProviderName?: string;
  providerPhoneNumber?: string;
}

export interface MemberHistory {
  mid?: string;
  firstName?: string;
  lastName?: string;
  /** In `SHORT_DATE_FORMAT_SLASH`. */
  dateOfBirth?: string;
  testResults: TestResult[];
  doctorVisits: DoctorVisit[];
}

/** The subscriber's history, with that of each dependent. */
export interface HealthHistoryRecord extends MemberHistory {
  dependents18: MemberHistory[];
}
