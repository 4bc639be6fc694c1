import { startSandbox } from './start.ts';

const port = Number(process.env.SANDBOX_PORT ?? 8787);
const siteFolder = process.env.SANDBOX_SITE ?? 'dist';

try {
  const { address } = await startSandbox(port, { siteFolder });
  console.log(`The application is at ${address}, and what its server does at ${address}/control`);
} catch (error) {
  if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is taken. SANDBOX_PORT=0 takes a free one.`);
  process.exitCode = 1;
}
