import { spawn } from 'node:child_process';

import { startSandbox } from '../sandbox/start.ts';

/** Starts the sandbox and the development bundler (Fast Refresh on web, devices and emulators). */
const { url } = await startSandbox(Number(process.env.SANDBOX_PORT ?? 8787));
console.log(`Sandbox: ${url} (control it at ${url}/control)`);

const bundler = spawn('expo', ['start', ...process.argv.slice(2)], { stdio: 'inherit' });
bundler.on('exit', (status) => process.exit(status ?? 0));
