import { act, waitFor } from '@testing-library/react-native';
import { Alert, type AlertButton } from 'react-native';

/** Collects native alerts for the current test. */
export function captureAlerts() {
  const open: { title: string; buttons: AlertButton[] }[] = [];
  jest.spyOn(Alert, 'alert').mockImplementation((title, _message, buttons = []) => {
    open.push({ title: title ?? '', buttons });
  });

  return {
    titles: () => open.map(({ title }) => title),

    /** Waits until this is the only open alert, then presses one of its buttons. */
    async press(title: string, button: string) {
      await waitFor(() => expect(open.map((alert) => alert.title)).toEqual([title]));
      const [{ buttons }] = open.splice(0);
      const pressed = buttons.find(({ text }) => text === button);
      if (!pressed) throw new Error(`The alert "${title}" has no button "${button}".`);
      await act(async () => pressed.onPress?.());
    },
  };
}
