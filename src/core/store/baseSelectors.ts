import { configuration } from '@platform/configuration';

import type { CoreState } from './coreState';
import { createSelector } from './createSelector';
import { BASE_RESOURCE_NAME } from './resourceNames';

type BaseState = Pick<CoreState, 'base'>;

export const baseStateSelector = ({ base }: BaseState) => base;

export const baseResourcesSelector = ({ base }: BaseState) => base.resources;

export const homeResourceSelector = createSelector(baseResourcesSelector, (resources) =>
  resources.find(({ feature }) => feature === BASE_RESOURCE_NAME.HOME),
);

export const isUsingSandboxSelector = ({ base }: BaseState) =>
  base.isSandbox || configuration.API_ENVIRONMENT === 'LOCAL';

export const nembraResourcesSelector = createSelector(baseResourcesSelector, (resources) =>
  Object.fromEntries(
    resources.filter(({ feature }) => feature.includes('nembra')).map(({ feature, link }) => [feature, link]),
  ),
);
