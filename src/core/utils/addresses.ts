const encode = encodeURIComponent;

export function appendQueryParam(
  address: string,
  params: ReadonlyMap<string, string | number | boolean>,
): string {
  const query = [...params].map(([name, value]) => `${encode(name)}=${encode(value)}`).join('&');
  if (!query) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${query}`.replace(/\/([?&])/g, '$1');
}
