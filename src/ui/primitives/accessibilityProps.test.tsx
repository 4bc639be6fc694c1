import { render, screen } from '@testing-library/react-native';

import { Paragraph } from './Paragraph';
import { Spinner } from './Spinner';

// Native Text and ActivityIndicator ignore these `aria-*` props, so they have to be mapped.
it('maps aria-live and aria-label to native accessibility props', async () => {
  await render(
    <>
      <Paragraph aria-live="polite">May 2024</Paragraph>
      <Spinner aria-label="Saving" />
    </>,
  );
  expect(screen.getByText('May 2024').props.accessibilityLiveRegion).toBe('polite');
  expect(screen.getByRole('progressbar').props.accessibilityLabel).toBe('Saving');
});
