import { buildForBrowser } from './browserBuild.ts';

await buildForBrowser();
await import('../sandbox/server.ts');
