import type { CoreState } from './coreState';

export const pharmacyResourcesSelector = ({ pharmacy }: Pick<CoreState, 'pharmacy'>) => pharmacy.resources;
