import { createHash } from 'node:crypto';

import { zipSync } from 'fflate';

import { fullName } from '../format.ts';

import { type Card } from './cards.ts';
import { passIcon } from './images.ts';

const json = (value: object) => Buffer.from(JSON.stringify(value));

/** A pass with the real structure. It has no signature, which takes a certificate, so a phone rejects it. */
export function walletPass({ policyId, type, holder, content }: Card): Uint8Array<ArrayBuffer> {
  const files = {
    'icon.png': passIcon(),
    'pass.json': json({
      formatVersion: 1,
      passTypeIdentifier: 'pass.example.velorin.id-card',
      teamIdentifier: 'SANDBOX000',
      serialNumber: `${policyId}-${holder.mid}-${type}`,
      organizationName: 'Velorin',
      description: `Velorin ${type} ID card`,
      generic: {
        primaryFields: [{ key: 'member', label: 'Member', value: fullName(holder) }],
        secondaryFields: [
          { key: 'id', label: 'ID Number', value: content.subscriberId },
          { key: 'group', label: 'Group Number', value: content.groupNumber },
        ],
      },
    }),
  };
  const hashes = Object.entries(files).map(([name, file]) => [
    name,
    createHash('sha1').update(file).digest('hex'),
  ]);
  return new Uint8Array(zipSync({ ...files, 'manifest.json': json(Object.fromEntries(hashes)) }));
}
