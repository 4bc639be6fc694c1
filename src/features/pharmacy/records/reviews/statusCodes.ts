/** The values of a case's `statusCode`, compared exactly. */
export const CLINICAL_REVIEW_STATUS_CODE = {
  IN_REVIEW: 'In Review',
  APPROVED: 'Approved',
  NEW: 'New',
  DENIED: 'Denied',
  CLOSED: 'Closed',
  EXPIRED: 'Expired',
  EXPIRING: 'Expiring',
} as const;
