import { fireEvent, screen } from '@testing-library/react-native';

/** Waits for the control with this accessible name, and presses it. */
export const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));

export const pressText = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));
