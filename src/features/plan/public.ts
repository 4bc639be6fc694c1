import './texts';

export { Home } from './home/Home';
export { PlanSelection } from './selection/PlanSelection';
