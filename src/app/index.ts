import '@platform/signIn/callback';

import { registerApplication } from '@platform/registration';

import { App } from './App';

registerApplication('Quillon', App);
