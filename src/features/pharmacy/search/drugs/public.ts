import '../texts';

export { CoverageBadge } from './CoverageBadge';
export { DrugInfo } from './DrugInfo';
export { DrugSearchLocationDialog } from './DrugSearchLocationDialog';
