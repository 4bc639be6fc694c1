import type { CoverageType } from '@core/plan/coverageType';

export const COVERAGE_ROUTE_NAMES = {
  COVERAGE: 'Coverage',
  COVERAGE_DETAIL: 'CoverageDetail',
  COVERAGE_TERMS: 'CoverageTerms',
  KESWIN_PROGRAM: 'KeswinProgram',
  ACCESS_HOPE_PROGRAM: 'AccessHopeProgram',
  SPENDING: 'Spending',
} as const;

/** Identifies one plan of the coverage document; a coverage card carries these fields. */
export interface CoveragePlanParams {
  coverageType: CoverageType;
  policyId: string;
  uiCoverageId: string;
}

export type CoverageRoutes = {
  Coverage: undefined;
  CoverageDetail: CoveragePlanParams & {
    /** The member to show first. */
    defaultCoverageMemberMID?: string;
    hideBackButton?: boolean;
    disableAnimation?: boolean;
  };
  CoverageTerms: CoveragePlanParams;
  KeswinProgram: CoveragePlanParams;
  AccessHopeProgram: CoveragePlanParams;
};

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends CoverageRoutes {}
}
