import { usePreventRemove, type NavigationAction } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import type { SaveResult } from '@core/api/saveResult';
import { useAppNavigation } from '@core/navigation/routes';

interface SettingsFormOptions {
  canSave: boolean;
  /** Sends the changes. Resolves to undefined if the screen shows the failure itself, next to a field. */
  send: () => Promise<SaveResult | undefined>;
  /** Leaves the screen once the member has confirmed a success. Goes back by default. */
  onSaved?: () => void;
  /** Whether going back while `canSave` asks first. */
  asksBeforeLeaving?: boolean;
}

type Progress = { status: 'editing' | 'saving' } | SaveResult;

/** The title bar, the Android key, the iOS swipe and the browser's button. A sign-out is never held up. */
const isBack = ({ type }: NavigationAction) => ['GO_BACK', 'POP', 'POP_TO_TOP'].includes(type);

/** Saving, its feedback and the guard against leaving with unsaved changes. Render it with `SettingsForm`. */
export function useSettingsForm({ canSave, send, onSaved, asksBeforeLeaving = true }: SettingsFormOptions) {
  const navigation = useAppNavigation();
  const [progress, setProgress] = useState<Progress>({ status: 'editing' });
  const [blockedAction, setBlockedAction] = useState<NavigationAction>();
  // Refs, because a second tap or the navigation can come before the next render.
  const isSending = useRef(false);
  const isLeaving = useRef(false);
  const isBusy = progress.status !== 'editing' && progress.status !== 'stale';

  usePreventRemove(isBusy || (canSave && asksBeforeLeaving), ({ data: { action } }) => {
    if (isLeaving.current || !isBack(action)) navigation.dispatch(action);
    else if (!isBusy) setBlockedAction(action);
  });

  const save = async () => {
    if (!canSave || isBusy || isSending.current) return;
    isSending.current = true;
    Keyboard.dismiss();
    setProgress({ status: 'saving' });
    setProgress((await send()) ?? { status: 'editing' });
    isSending.current = false;
  };

  const goBack = () => navigation.goBack();
  const leave = (navigate: () => void) => {
    isLeaving.current = true;
    navigate();
  };

  return {
    canSave,
    save: () => void save(),
    confirmation: {
      isDialogVisible: isBusy,
      isLoading: progress.status === 'saving',
      error: progress.status === 'failed' ? progress.error : null,
      onSuccessPress: () => leave(onSaved ?? goBack),
      // Stays on the screen, so that nothing has to be entered again.
      onErrorPress: () => setProgress({ status: 'editing' }),
    },
    unsavedChanges: {
      isDialogVisible: blockedAction !== undefined,
      onDiscardPress: () => leave(() => blockedAction && navigation.dispatch(blockedAction)),
      onSavePress: () => {
        setBlockedAction(undefined);
        void save();
      },
    },
  };
}

export type SettingsFormState = ReturnType<typeof useSettingsForm>;
