import type { Context, MiddlewareHandler } from 'hono';

import { errorResponse } from './errors.ts';
import type { World } from './world.ts';

/** The contract version of an endpoint. The request's `Contract` header must match it. */
const contractOf = (url: string) => {
  if (/claims|eob|accounts|baseResource/.test(url)) return 'v3';
  if (/spending/.test(url)) return 'new';
  return /coverage|contacts|documentSearch/.test(url) ? 'v2' : 'new';
};

const describeProblems = (c: Context, world: World, names: readonly string[]) => {
  const { pathname } = new URL(c.req.url);
  // The app derives the version from a link, to which it may add a query afterwards.
  const contracts = [contractOf(pathname), contractOf(c.req.url)];
  const problems = names.filter((name) => !c.req.header(name)).map((name) => `${name} is missing`);
  const contract = c.req.header('Contract') ?? '';
  if (!contracts.includes(contract)) problems.push(`Contract is "${contract}", not "${contracts[0]}"`);
  const client = c.req.header('clientId');
  if (client !== undefined && client !== world.clientId) problems.push('clientId is unknown');
  return problems.join('; ');
};

/** The headers that every request has besides its `Contract`. */
const requiredHeaders = ['clientId', 'appName', 'Version', 'x-Env', 'Accept-Language'];

/** Downloads and web view documents bypass the app's API clients, so they send fewer headers. */
const isDocument = ({ path }: { path: string }) => path.includes('/documents/');

/** Rejects requests with missing or invalid app headers, listing the problems in the error. */
export const expectHeaders =
  (world: World): MiddlewareHandler =>
  async (c, next) => {
    const problems = describeProblems(c, world, isDocument(c.req) ? [] : requiredHeaders);
    return problems ? errorResponse(400, problems, 'HEADERS') : next();
  };
