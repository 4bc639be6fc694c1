import { regionSiteUrl } from '@core/config/region';
import { configuration } from '@platform/configuration';

export const {
  HOME_DELIVERY_ORDER_ONLINE_URL,
  HOME_DELIVERY_ORDER_PHONE_NUMBER,
  PHARMACY_BENEFIT_MANAGER_URL,
} = configuration;

export const HMO_PRODUCT_TYPES = configuration.HMO_PRODUCT_TYPES.split(',').map((code) => code.trim());

/** The public pharmacy programs page, for members whose plan links none. */
export function useRxFallbackUrl(language: string, productType: string, regionCode: string): string {
  const isHmo = productType !== '' && HMO_PRODUCT_TYPES.includes(productType);
  const planPage = isHmo ? 'programs-hmo-members' : 'programs-other-members';
  const page = regionCode.toLowerCase() === 'qv' ? planPage : 'pharmacy-programs';
  return `${regionSiteUrl(regionCode, language)}/rx-drugs/pharmacy/${page}`;
}
