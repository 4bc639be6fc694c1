const encode = encodeURIComponent;

export function appendQueryParam(
  url: string,
  params: ReadonlyMap<string, string | number | boolean>,
): string {
  const query = [...params].map(([name, value]) => `${encode(name)}=${encode(value)}`).join('&');
  if (!query) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${query}`.replace(/\/([?&])/g, '$1');
}
