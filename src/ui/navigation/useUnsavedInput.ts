import { useEffect, useEffectEvent } from 'react';

import { askBeforeReload } from '@platform/links';

import { useScreenBack } from './useScreenBack';

type Leave = () => void;
type Ask = (leave: Leave) => void;

const questions = new Set<Ask>();

/** Opening another tab removes every screen of this one. Calls `leave` once each screen with unsaved input agrees. */
export const leaveTab = (leave: Leave): void =>
  [...questions].reduce<Leave>((next, ask) => () => ask(next), leave)();

/**
 * Calls `ask` before going back or another tab discards the screen. `ask` gets a function that leaves after all. The
 * browser itself asks before a reload.
 */
export function useUnsavedInput(hasInput: boolean, ask: Ask): void {
  useScreenBack(hasInput, ask);
  const askLatest = useEffectEvent(ask);
  useEffect(() => {
    if (!hasInput) return undefined;
    const question: Ask = (leave) => askLatest(leave);
    questions.add(question);
    const stopAsking = askBeforeReload();
    return () => {
      questions.delete(question);
      stopAsking();
    };
  }, [hasInput]);
}
