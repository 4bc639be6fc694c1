import type { AnalyticsUserContext } from '@core/store/contextSelectors';
import { readState } from '@core/store/storeRef';

export type AnalyticsValues = Readonly<Record<string, unknown>>;

export interface AnalyticsEvent {
  type: number;
  name: string;
  /** Custom variables by key: "eVar" and a number. */
  vars?: AnalyticsValues;
  /** Custom properties by key: "prop" and a number. */
  props?: AnalyticsValues;
}

export interface AnalyticsXdmRecord {
  _experience: { analytics: Record<string, object>; data: object };
}

const nobody: AnalyticsUserContext = {
  mid: 'NotLoggedIn',
  accountNumber: 'NotLoggedIn',
  lineOfBusiness: 'NotLoggedIn',
  planType: 'NotLoggedIn',
  corpEnterpriseCode: 'NotLoggedIn',
  subLineOfBusiness: 'NotLoggedIn',
  planState: 'NotLoggedIn',
};

const visitor = { isSignedIn: false, context: nobody };

/** Sets the user for subsequent events. Without a context they are anonymous. */
export const setVisitor = (isSignedIn: boolean, context: AnalyticsUserContext = nobody): void => {
  Object.assign(visitor, { isSignedIn, context });
};

const applicationCode = 'OSKEL';

const cleanUp = (values: AnalyticsValues): Record<string, string> =>
  Object.fromEntries(
    Object.entries(values)
      .filter(([, value]) => value !== null && value !== undefined)
      .map(([key, value]) => [key, String(value)]),
  );

const counterGroup = (type: number): string => {
  if (type < 101) return 'event1to100';
  return type <= 200 ? 'event101to200' : 'event201to300';
};

/** Builds the analytics payload for an event: user, language and event data. */
export function _buildEvent({ type, name, vars, props }: AnalyticsEvent): AnalyticsXdmRecord {
  const { appLanguage, ecid } = readState().base;
  const language = appLanguage || 'Unknown';
  const { isSignedIn, context } = visitor;
  const eVars = cleanUp({
    eVar2: name,
    eVar4: applicationCode,
    eVar25: language,
    eVar23: isSignedIn,
    eVar29: 'HardCoded Launch Version',
    eVar34: ecid ?? 'Unknown',
    eVar19: context.mid,
    eVar79: context.accountNumber,
    eVar81: context.lineOfBusiness,
    eVar82: context.planType,
    eVar93: context.corpEnterpriseCode,
    eVar116: context.subLineOfBusiness,
    ...vars,
  });
  const properties = cleanUp({
    prop2: name,
    prop4: applicationCode,
    prop5: language,
    prop22: isSignedIn,
    ...props,
  });
  return {
    _experience: {
      analytics: {
        customDimensions: { eVars, props: properties },
        [counterGroup(type)]: { [`event${type}`]: { value: 1 } },
      },
      data: {},
    },
  };
}
