import { showAlert } from '@platform/alerts';

interface Question {
  title: string;
  description: string;
  continue: string;
  cancel: string;
}

/** Asks in a system alert before going on. */
export const confirm = (question: Question, onContinue: () => void) =>
  showAlert({
    title: question.title,
    message: question.description,
    cancelable: true,
    buttons: [
      { text: question.continue, onPress: onContinue },
      { text: question.cancel, style: 'cancel' },
    ],
  });
