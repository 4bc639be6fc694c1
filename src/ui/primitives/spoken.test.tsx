import { render, screen } from '@testing-library/react-native';

import { Paragraph } from './Paragraph';
import { Spinner } from './Spinner';

// What these controls of the phone are given beside these names, they drop.
it('tells phones of changes and names in their own words', async () => {
  await render(
    <>
      <Paragraph aria-live="polite">May 2024</Paragraph>
      <Spinner aria-label="Saving" />
    </>,
  );
  expect(screen.getByText('May 2024').props.accessibilityLiveRegion).toBe('polite');
  expect(screen.getByRole('progressbar').props.accessibilityLabel).toBe('Saving');
});
