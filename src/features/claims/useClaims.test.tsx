import { act, renderHook, waitFor } from '@testing-library/react-native';

import { startSandboxSession } from '@testing/sandboxSession';

import type { ClaimsResponse } from './types';
import { useClaimEob, useClaims, useClaimsDetail } from './useClaims';

const plan = '/api/plans/8210450011/claims';
const formerPlan = '/api/plans/8210450022/claims';
const [inProcess, decided, withoutDetail] = ['40118', '40124', '40154'];

/** Opens a session whose claims link points to the given URL. */
const openSession = async (link: string) => {
  const { linkTo, ...session } = await startSandboxSession('elena');
  linkTo({ claims: link });
  return { ...session, linkTo: (url: string) => linkTo({ claims: url }) };
};

it('follows the links from list to detail to document, requesting each once', async () => {
  const { control, requested, wrapper } = await openSession(plan);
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
  expect(requested).toEqual([plan, `${plan}/${decided}`, `${plan}/${decided}/documents/eob`]);

  control.behave({ path: '*/eob', delay: 200, times: 1 });
  await act(async () => result.current.eob.refetch?.());
  expect(result.current.eob.isLoading).toBe(true);
  await waitFor(() => expect(result.current.eob.isLoading).toBe(false));
});

it.each([
  ['a list without a link', '', inProcess, []],
  ['a claim without a detail', plan, withoutDetail, [plan]],
  ['a claim that is not in the list', plan, 'unknown', [plan]],
])('skips the request for %s and reports an error', async (_, link, claimId, requests) => {
  const { requested, wrapper } = await openSession(link);
  const { result } = await renderHook(() => useClaimEob(claimId), { wrapper });
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, isError: true }));
  expect(requested).toEqual(requests);
});

it('keeps the documents of claims with the same number apart', async () => {
  const { editResponse, wrapper } = await openSession(plan);
  editResponse('/claims', ({ claims = [] }: ClaimsResponse) => ({
    claims: claims.map((claim) => ({ ...claim, claimId: decided })),
  }));
  editResponse(/claims\/\d+$/, (detail: object) => ({ ...detail, documentControlNumber: '7' }));
  const { result } = await renderHook(
    () => [useClaimEob(decided, `${plan}/${decided}`).data, useClaimEob(decided, `${plan}/40127`).data],
    { wrapper },
  );
  await waitFor(() => expect(result.current).not.toContain(undefined));
  expect(new Set(result.current).size).toBe(2);
});

it('retries from the first failed request', async () => {
  const { control, wrapper } = await openSession(plan);
  control.behave({ path: '*/claims', response: 'empty', times: 1 });
  control.behave({ path: `*/${decided}`, response: 'error', times: 1 });
  const { result } = await renderHook(() => useClaimsDetail(decided), { wrapper });
  const tryAgain = async () => {
    await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, isError: true }));
    await act(async () => result.current.refetch?.());
  };
  await tryAgain();
  await tryAgain();
  await waitFor(() => expect(result.current.data?.claimStatusDescription).toBe('Processed'));
  expect(result.current.isError).toBe(false);
});

it.each(['error', 'empty'] as const)('keeps a plan’s claims when a refresh fails (%s)', async (response) => {
  const { control, linkTo, wrapper } = await openSession(plan);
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
  control.behave({ path: '*/claims', response, times: 1 });
  await act(async () => result.current.refetchClaims?.());
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current.claims).toHaveLength(40);

  await act(async () => linkTo(formerPlan));
  await waitFor(() => expect(result.current.claims).toHaveLength(4));
  expect([...new Set(seen)]).toEqual([0, 40, 4]);
});
