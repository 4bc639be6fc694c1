import './texts';

export { Home } from './home/Home';
