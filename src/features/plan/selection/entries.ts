import { lazyScreen } from '@ui/navigation/lazyScreen';

export const PlanSelection = lazyScreen(async () => (await import('./PlanSelection')).PlanSelection);
