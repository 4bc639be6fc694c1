import type { PreferredContactInfo } from '../../src/features/settings/preferences/types';
import type { SandboxMember } from '../members/types.ts';
import { homeTown } from '../places.ts';
import { rememberedFor, type World } from '../world.ts';

import { initialPassword } from './passwords.ts';

/** A member's web account. It is the same under all of their plans. */
interface Account {
  info: PreferredContactInfo;
  /** The current password first. */
  passwords: string[];
  isEmailVerified: boolean;
  /** Allows one password change. */
  selfServiceToken?: string;
}

const byMail = { email: false, text: false };
const byEmail = { email: true, text: false };

/** The Whitakers share theirs. */
const streets: Record<string, string> = {
  rosa: '1310 Canal Street',
  priya: '26 Rowan Avenue',
  samuel: '905 Prairie Street',
  grace: '3300 Orchard Avenue',
  victor: '1742 Juniper Street',
  dolores: '609 Walnut Street',
  walter: '88 Lakeview Avenue',
  noah: '2015 Union Street',
};

const ordinary = ({ id, firstName, lastName }: SandboxMember): PreferredContactInfo => ({
  email: `${firstName}.${lastName}`.toLowerCase().replace(/[^a-z.]/g, '') + '@mail.example',
  phoneNumber: '3125550147',
  textPhoneNumber: { number: '3125550183' },
  mailingAddress: {
    addressLine1: streets[id] ?? '418 Alder Court',
    city: homeTown.city,
    state: homeTown.state,
    zip: `${homeTown.zip}2207`,
  },
  spokenLanguage: 'ENGLISH',
  writtenLanguage: 'ENGLISH',
  marketingSalesCallOptOut: false,
  raceDetails: [{ raceCode: '21063' }],
  ethnicDetails: [{ ethnicCode: '21865' }],
  policyDocuments: byEmail,
  healthAndWellBeing: { email: true, text: true },
  memberFeedback: byMail,
});

const differences: Record<string, PreferredContactInfo> = {
  dolores: {
    spokenLanguage: 'SPANISH',
    writtenLanguage: 'SPANISH',
    ethnicDetails: [{ ethnicCode: '21352' }],
  },
  hannah: {
    mailingAddress: {
      addressLine1: '72 Foundry Street',
      addressLine2: 'Apt 5C',
      city: homeTown.city,
      state: homeTown.state,
      zip: homeTown.zip,
    },
    policyDocuments: byMail,
    healthAndWellBeing: { email: false, text: true },
    showPaperlessDialog: true,
  },
  // Languages stored as labels by an older app, and a race code that the app has no label for.
  victor: {
    spokenLanguage: 'Español',
    writtenLanguage: 'english',
    raceDetails: [{ raceCode: '20289' }, { raceCode: '21188' }],
    memberFeedback: undefined,
  },
  walter: {
    textPhoneNumber: undefined,
    raceDetails: [{ raceCode: '20289' }],
    marketingSalesCallOptOut: true,
  },
  // Calls in a language that the app doesn't offer.
  noah: { spokenLanguage: 'FRENCH' },
};

export const accountOf = rememberedFor((member: SandboxMember): Account => ({
  // Jordan has nothing on file.
  info: member.id === 'jordan' ? {} : { ...ordinary(member), ...differences[member.id] },
  passwords: [initialPassword],
  isEmailVerified: member.id !== 'hannah',
}));

/** The account's address in the form that ID card orders and provider changes use. */
export function mailingAddressOf(world: World, member: SandboxMember) {
  const { addressLine1, addressLine2, city, state, zip } = accountOf(world, member).info.mailingAddress ?? {};
  const streetAddress = [addressLine1, addressLine2].filter(Boolean).join(' ');
  return streetAddress ? { streetAddress, city, state, zipCode: zip?.slice(0, 5) } : undefined;
}
