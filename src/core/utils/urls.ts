const encode = encodeURIComponent;

export function appendQueryParam(
  url: string,
  params: ReadonlyMap<string, string | number | boolean>,
): string {
  const query = [...params].map(([name, value]) => `${encode(name)}=${encode(value)}`).join('&');
  if (!query) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${query}`.replace(/\/([?&])/g, '$1');
}

/** Returns undefined for malformed input, such as a stray "%", where `decodeURIComponent` throws. */
export function tryDecodeURIComponent(text: string): string | undefined {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}
