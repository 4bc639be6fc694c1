import '../texts';

export { LogoutButton } from './LogoutButton';
