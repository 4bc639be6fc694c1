import { dolores } from './dolores.ts';
import { elena } from './elena.ts';
import { grace } from './grace.ts';
import { hannah } from './hannah.ts';
import { jordan } from './jordan.ts';
import { marcus } from './marcus.ts';
import { noah } from './noah.ts';
import { priya } from './priya.ts';
import { rosa } from './rosa.ts';
import { samuel } from './samuel.ts';
import type { SandboxMember } from './types.ts';
import { victor } from './victor.ts';
import { walter } from './walter.ts';

/** In the order of the sign-in page. */
export const members: readonly SandboxMember[] = [
  elena,
  rosa,
  jordan,
  priya,
  samuel,
  grace,
  marcus,
  victor,
  hannah,
  dolores,
  walter,
  noah,
];

export const findMember = (id: string) => members.find((member) => member.id === id);
