export { Home } from './home/Home';
