import { act, renderHook, waitFor } from '@testing-library/react-native';

import { startSandboxSession } from '@testing/sandboxSession';
import { createSandbox } from '@sandbox/app';

import { claimsApi } from './api';
import { useClaimEob, useClaims, useClaimsDetail } from './useClaims';

const sandbox = createSandbox();
const plan = '/api/plans/8210450011/claims';
const formerPlan = '/api/plans/8210450022/claims';
const [inProcess, decided, withoutDetail] = ['40118', '40124', '40154'];

let endSession = () => {};

/** A member whose claims are at that address. */
const openSession = async (link: string) => {
  const { end, linkTo, ...session } = await startSandboxSession(sandbox, 'elena', claimsApi);
  endSession = end;
  linkTo({ claims: link });
  return { ...session, linkTo: (address: string) => linkTo({ claims: address }) };
};

afterEach(() => endSession());

it('leads from the list over the detail to the document, and asks for each of them once', async () => {
  const { asked, wrapper } = await openSession(plan);
  const waiting = new Set<string>();
  const { result } = await renderHook(
    () => {
      const hooks = { list: useClaims(), detail: useClaimsDetail(decided), eob: useClaimEob(decided) };
      const { isLoading, isError, data } = hooks.eob;
      if (!data) waiting.add(`${isLoading ? 'loading' : 'idle'}, ${isError ? 'failed' : 'well'}`);
      return hooks;
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.eob.data).toMatch(/^\/documents\/claim-eob-\d+40124\.pdf$/));
  expect([...waiting]).toEqual(['loading, well']);
  expect(result.current.list.claims).toHaveLength(40);
  expect(asked).toEqual([plan, `${plan}/${decided}`, `${plan}/${decided}/documents/eob`]);
});

it.each([
  ['a list without a link', '', inProcess, []],
  ['a claim without a detail', plan, withoutDetail, [plan]],
  ['a claim that is not in the list', plan, 'unknown', [plan]],
])('sends nothing for %s, and tells of a failure', async (_, link, claimId, requests) => {
  const { asked, wrapper } = await openSession(link);
  const { result } = await renderHook(() => useClaimEob(claimId), { wrapper });
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, isError: true }));
  expect(asked).toEqual(requests);
});

it('tries again from the first request that failed', async () => {
  const { wrapper } = await openSession(plan);
  sandbox.control.behave({ path: '*/claims', answer: 'empty', times: 1 });
  sandbox.control.behave({ path: `*/${decided}`, answer: 'error', times: 1 });
  const { result } = await renderHook(() => useClaimsDetail(decided), { wrapper });
  const tryAgain = async () => {
    await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, isError: true }));
    await act(async () => result.current.refetch());
  };
  await tryAgain();
  await tryAgain();
  await waitFor(() => expect(result.current.data?.claimStatusDescription).toBe('Processed'));
  expect(result.current.isError).toBe(false);
});

it.each(['error', 'empty'] as const)('keeps a plan’s claims when a refresh fails (%s)', async (answer) => {
  const { linkTo, wrapper } = await openSession(plan);
  const seen: number[] = [];
  const { result } = await renderHook(
    () => {
      const list = useClaims();
      seen.push(list.claims.length);
      return list;
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.claims).toHaveLength(40));
  sandbox.control.behave({ path: '*/claims', answer, times: 1 });
  await act(async () => result.current.refetchClaims());
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current.claims).toHaveLength(40);

  await act(async () => linkTo(formerPlan));
  await waitFor(() => expect(result.current.claims).toHaveLength(4));
  expect([...new Set(seen)]).toEqual([0, 40, 4]);
});
