import { startSandbox } from './start.ts';

const port = Number(process.env.SANDBOX_PORT ?? 8787);
const siteFolder = process.env.SANDBOX_SITE ?? 'dist';

try {
  const { url } = await startSandbox(port, { siteFolder });
  console.log(`App: ${url} (control page: ${url}/control)`);
} catch (error) {
  if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is in use. Set SANDBOX_PORT=0 to pick a free port.`);
  process.exitCode = 1;
}
