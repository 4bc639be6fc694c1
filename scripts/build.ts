import { buildForBrowser } from './browserBuild.ts';

await buildForBrowser();
