import { elena } from './elena.ts';
import { grace } from './grace.ts';
import { jordan } from './jordan.ts';
import { priya } from './priya.ts';
import { rosa } from './rosa.ts';
import { samuel } from './samuel.ts';
import type { SandboxMember } from './types.ts';

/** In the order of the sign-in page. */
export const members: readonly SandboxMember[] = [elena, rosa, jordan, priya, samuel, grace];

export const findMember = (id: string) => members.find((member) => member.id === id);
