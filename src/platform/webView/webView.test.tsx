import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { WebView } from '.';

it.each([
  ['https://partner.example/start', true],
  ['http://localhost:8787/site', true],
  ['javascript:alert(document.domain)', false],
  [' javascript:alert(1)//https://partner.example', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['blob:https://app.example/1', false],
  ['file:///data/data/cookies', false],
  ['', false],
])('loads %j: %s', async (url, isLoaded) => {
  const onFailure = jest.fn();
  await render(<WebView title="Partner" url={url} testID="page" onFailure={onFailure} />);
  expect(screen.queryAllByTestId('page')).toHaveLength(isLoaded ? 1 : 0);
  expect(onFailure).toHaveBeenCalledTimes(isLoaded ? 0 : 1);
});

it.each([
  ['ios', true],
  ['android', false],
] as const)('makes a private view on %s incognito: %s', async (os, incognito) => {
  jest.replaceProperty(Platform, 'OS', os);
  await render(<WebView title="Partner" url="https://partner.example" testID="page" isPrivate />);
  expect(screen.getByTestId('page').props).toMatchObject({ incognito, cacheEnabled: false });
});
