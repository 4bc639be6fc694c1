import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import type { SaveResult } from '@core/api/saveResult';
import { useAppNavigation } from '@core/navigation/routes';
import { useUnsavedInput } from '@ui/navigation/useUnsavedInput';

interface SettingsFormOptions {
  canSave: boolean;
  /** Sends the changes. Resolves to undefined if the screen shows the failure itself, next to a field. */
  send: () => Promise<SaveResult | undefined>;
  /** Leaves the screen once the member has confirmed a success. Goes back by default. */
  onSaved?: () => void;
  /** Whether leaving while `canSave` asks first. */
  asksBeforeLeaving?: boolean;
}

type Progress = { status: 'editing' | 'saving' } | SaveResult;

/** Saving, its feedback and the guard against leaving with unsaved changes. Render it with `SettingsForm`. */
export function useSettingsForm({ canSave, send, onSaved, asksBeforeLeaving = true }: SettingsFormOptions) {
  const navigation = useAppNavigation();
  const [progress, setProgress] = useState<Progress>({ status: 'editing' });
  /** Leaves without saving. Defined while the dialog asks about unsaved changes. */
  const [discard, setDiscard] = useState<() => void>();
  // A ref, because a second tap can come before the next render.
  const isSending = useRef(false);
  /** Until the member has confirmed the result. */
  const isBusy = progress.status !== 'editing' && progress.status !== 'stale';

  const isUnsaved = progress.status !== 'saved' && (isBusy || (canSave && asksBeforeLeaving));
  useUnsavedInput(isUnsaved, (leave) => {
    if (!isBusy) setDiscard(() => leave);
  });

  const save = async () => {
    if (!canSave || isBusy || isSending.current) return;
    isSending.current = true;
    Keyboard.dismiss();
    setProgress({ status: 'saving' });
    setProgress((await send()) ?? { status: 'editing' });
    isSending.current = false;
  };

  return {
    canSave,
    save: () => void save(),
    confirmation: {
      isDialogVisible: isBusy,
      isLoading: progress.status === 'saving',
      error: progress.status === 'failed' ? progress.error : null,
      onSuccessPress: () => {
        if (onSaved) onSaved();
        else navigation.goBack();
      },
      // Stays on the screen, so that nothing has to be entered again.
      onErrorPress: () => setProgress({ status: 'editing' }),
    },
    unsavedChanges: {
      isDialogVisible: discard !== undefined,
      onDiscardPress: () => {
        setDiscard(undefined);
        discard?.();
      },
      onSavePress: () => {
        setDiscard(undefined);
        void save();
      },
    },
  };
}

export type SettingsFormState = ReturnType<typeof useSettingsForm>;
