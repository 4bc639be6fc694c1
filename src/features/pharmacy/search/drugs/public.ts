export { DrugInfo } from './DrugInfo';
export { DrugSearchLocationDialog } from './DrugSearchLocationDialog';
