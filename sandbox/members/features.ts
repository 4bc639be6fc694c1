import { RX_RESOURCE_NAME } from '../../src/core/store/resourceNames.ts';
import { mockHomeResponseLinkCollection } from '../../src/resources/samples/session/member.ts';

/** Everything that a medical plan links; pharmacy benefits come on top. */
export const medicalFeatures = Object.keys(mockHomeResponseLinkCollection).filter((name) => name !== 'self');

export const without = (features: readonly string[], ...names: string[]) =>
  features.filter((name) => !names.includes(name));

export const pharmacyFeatures: readonly string[] = Object.values(RX_RESOURCE_NAME);
