import { useAppNavigation } from '@core/navigation/routes';
import { BaseScreen, type BaseScreenProps } from '@ui/components/BaseScreen';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';

import ConfirmationDialog, { type ConfirmationTexts } from './ConfirmationDialog';
import { UnsavedChangesDialog } from './UnsavedChangesDialog';
import type { SettingsFormState } from './useSettingsForm';

interface SettingsFormProps extends Omit<BaseScreenProps, 'headerLeft' | 'headerRight'> {
  form: SettingsFormState;
  saveLabel: string;
  /** Replaces the back chevron. */
  cancelLabel?: string;
  confirmationTexts?: ConfirmationTexts;
}

/** A settings screen with "Save" in its title bar. */
export function SettingsForm({
  form,
  saveLabel,
  cancelLabel,
  confirmationTexts,
  ...screen
}: SettingsFormProps) {
  const navigation = useAppNavigation();
  const cancel = cancelLabel
    ? {
        testID: 'cancel-button',
        element: <ScreenButtonText title={cancelLabel} />,
        onPress: () => navigation.goBack(),
      }
    : undefined;

  return (
    <>
      <BaseScreen
        {...screen}
        backButtonTestID="back-chevron"
        headerLeft={cancel}
        headerRight={{
          testID: 'save-button',
          px: 0,
          minWidth: 44,
          element: <ScreenButtonText title={saveLabel} opacity={form.canSave ? 1 : 0.3} />,
          disabled: !form.canSave,
          onPress: form.save,
        }}
      />
      <ConfirmationDialog {...form.confirmation} {...confirmationTexts} />
      <UnsavedChangesDialog {...form.unsavedChanges} />
    </>
  );
}
