import { findPlace } from '../places.ts';
import { familyProviders } from '../primaryCare/families.ts';
import { mailingAddressOf } from '../settings/accounts.ts';
import { createWorld } from '../world.ts';

import { members } from './index.ts';

it.each(members.map((member) => ({ ...member, member })))(
  'the address, ZIP code and doctors of $id are in one town',
  ({ member }) => {
    const { city, zipCode } = mailingAddressOf(createWorld(), member) ?? {};
    const providers = familyProviders(member, member.plans[0], new Date()).flatMap(
      ({ primaryCareProvider = [], medicalGroup = [] }) => [...primaryCareProvider, ...medicalGroup],
    );
    const towns = [city, findPlace(zipCode)?.city, ...providers.map(({ addresses }) => addresses?.[0].city)];
    expect(new Set(towns.filter(Boolean)).size).toBe(1);
  },
);
