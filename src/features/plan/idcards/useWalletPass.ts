import { useCallback, useEffect, useRef, useState } from 'react';

import { WalletModule } from '@platform/wallet';

import { useWalletStore } from './requestStores';

/** Adds the pass at a URL to the wallet. The last pass is kept, so adding it again needs no request. */
export function useWalletPass() {
  const { data: pass, loading, error, callApi } = useWalletStore();
  const passUrl = useRef<string>(undefined);
  const [addToWalletError, setAddToWalletError] = useState(false);

  const [reportedError, setReportedError] = useState(error);
  if (error !== reportedError) {
    setReportedError(error);
    if (error) setAddToWalletError(true);
  }

  const addHeldPass = useCallback(() => {
    if (!pass) return;
    WalletModule?.addPassToWallet(pass).catch(() => {
      // The bytes may be a gateway's error page, so the next attempt requests them again.
      passUrl.current = undefined;
      setAddToWalletError(true);
    });
  }, [pass]);
  useEffect(addHeldPass, [addHeldPass]);

  function addToWallet(url: string) {
    if (loading) return;
    if (pass && passUrl.current === url) return addHeldPass();
    passUrl.current = url;
    callApi({ url, responseType: 'arraybuffer' });
  }

  return {
    addToWallet,
    walletLoading: loading,
    walletApiError: error,
    addToWalletError,
    setAddToWalletError,
  };
}
