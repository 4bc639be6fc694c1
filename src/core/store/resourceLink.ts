/** A hypermedia link of a server document: where a feature's endpoint is, and the permission to use it. */
export interface ResourceLink {
  feature: string;
  link: string;
  /** Single sign-on links carry their form body here. */
  name?: string;
}

/** True when every one of the named features has a link. */
export const holdsResources = (
  resources: readonly ResourceLink[],
  names: string | readonly string[],
): boolean => {
  const wanted = typeof names === 'string' ? [names] : names;
  return wanted.length > 0 && wanted.every((name) => resources.some(({ feature }) => feature === name));
};
