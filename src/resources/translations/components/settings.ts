/*
 * Supplies the wording of three dialogs: one for leaving with unsaved changes, and two that report
 * a save in progress, its failure or its success, for preferences and for a password. The texts
 * have no placeholders, so a dialog can show them without passing values.
 */
import type { TextTree } from '../texts';

/**
 * The two reporting groups match in structure but not in key names, `changesSaved` against
 * `passwordSaved`, so code written for one can't read the other by swapping the group name.
 */
export const settingsComponentTexts = {
  unsavedChangesDialog: {
    unsavedChangesTitle: { en: 'Unsaved Changes', es: 'Cambios sin guardar' },
    unsavedChangesDescription: {
      en: "You haven't saved your changes. Are you sure you want to exit?",
      es: 'No ha guardado los cambios. ¿Seguro que desea salir?',
    },
    save: { en: 'Save', es: 'Guardar' },
    discard: { en: 'Discard', es: 'Descartar' },
  },
  confirmationDialog: {
    savingChanges: { en: 'Saving Changes', es: 'Guardando cambios' },
    notSaved: { en: 'Preferences Not Saved', es: 'No se guardaron las preferencias' },
    changesSaved: { en: 'Changes Saved!', es: '¡Cambios guardados!' },
    notSavedDescription: {
      en: 'There was an error updating your preferences. Please try again later.',
      es: 'Hubo un error al actualizar sus preferencias. Inténtelo de nuevo más tarde.',
    },
    okText: { en: 'OK', es: 'Aceptar' },
  },
  confirmationPasswordDialog: {
    passwordChanging: { en: 'Changing Password', es: 'Cambiando la contraseña' },
    passwordNotSaved: { en: 'Preferences Not Saved', es: 'No se guardó la contraseña' },
    passwordSaved: { en: 'Password Changed!', es: '¡Contraseña cambiada!' },
    passwordNotSavedDescription: {
      en: 'There was an error updating your preferences. Please try again later.',
      es: 'Hubo un error al cambiar su contraseña. Inténtelo de nuevo más tarde.',
    },
    okText: { en: 'OK', es: 'Aceptar' },
  },
} satisfies TextTree;
