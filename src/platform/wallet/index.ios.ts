import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import WalletManager, { type WalletError } from 'react-native-wallet-manager';

import type { Wallet } from './types';

/** The library rejects with these too, although nothing went wrong. */
const harmlessCodes = ['USER_CANCELLED', 'PASS_ALREADY_EXISTS'];

const wallet: Wallet = {
  async addPassToWallet(pass) {
    const file = new File(Paths.cache, `id-card-${Date.now()}.pkpass`);
    try {
      await file.write(new Uint8Array(pass));
      // `showAddPassControllerFromFile` would report success for a broken pass.
      await WalletManager.addPassFromUrl(file.uri);
    } catch (error) {
      if (!harmlessCodes.includes((error as WalletError).code)) throw error;
    } finally {
      if (file.exists) file.delete();
    }
  },
};

/** iPads can't add passes. */
export const WalletModule = Platform.OS === 'ios' && Platform.isPad ? undefined : wallet;
