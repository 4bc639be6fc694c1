import { serveSandbox } from './start.ts';

const { url } = await serveSandbox({ siteFolder: process.env.SANDBOX_SITE ?? 'dist' });
console.log(`App: ${url} (control page: ${url}/control)`);
