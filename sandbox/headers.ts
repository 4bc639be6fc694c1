import type { Context, MiddlewareHandler } from 'hono';

import { errorResponse } from './errors.ts';
import type { World } from './world.ts';

/** Which version of its answers an address speaks. The application has to ask for the same. */
const contractOf = (address: string) => {
  if (/claims|eob|accounts|baseResource/.test(address)) return 'v3';
  if (/spending/.test(address)) return 'new';
  return /coverage|contacts|documentSearch/.test(address) ? 'v2' : 'new';
};

const describeFaults = (c: Context, world: World, names: readonly string[]) => {
  const { pathname } = new URL(c.req.url);
  const contracts = [contractOf(pathname), contractOf(c.req.url)];
  const faults = names.filter((name) => !c.req.header(name)).map((name) => `${name} is missing`);
  const contract = c.req.header('Contract') ?? '';
  if (!contracts.includes(contract)) faults.push(`Contract is "${contract}", not "${contracts[0]}"`);
  const client = c.req.header('clientId');
  if (client !== undefined && client !== world.clientId) faults.push('clientId is not known here');
  return faults.join('; ');
};

const headerSet = ['clientId', 'appName', 'Version', 'x-Env', 'Accept-Language'];

/** Downloads and documents in a web view travel outside the application's clients, with few headers. */
const isDocument = ({ path }: { path: string }) => path.includes('/documents/');

/** Refuses a request that lacks the application's header set, and says what is wrong with it. */
export const expectHeaders =
  (world: World): MiddlewareHandler =>
  async (c, next) => {
    const faults = describeFaults(c, world, isDocument(c.req) ? [] : headerSet);
    return faults ? errorResponse(400, faults, 'HEADERS') : next();
  };
