import { spawn } from 'node:child_process';

import { startSandbox } from '../sandbox/start.ts';

/** The sandbox beside the bundler, which draws each change at once: in the browser, on a phone, in an emulator. */
const { address } = await startSandbox(Number(process.env.SANDBOX_PORT ?? 8787));
console.log(`Sandbox: ${address} (steer it at ${address}/control)`);

const bundler = spawn('expo', ['start', ...process.argv.slice(2)], { stdio: 'inherit' });
bundler.on('exit', (status) => process.exit(status ?? 0));
