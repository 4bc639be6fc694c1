/** The sample family's two policies. */
export const samplePolicies = {
  first: 'KV^4821^QV1^000842^0113^20200101',
  second: 'KV^4821^QV1^000842^0127^20200101',
} as const;
