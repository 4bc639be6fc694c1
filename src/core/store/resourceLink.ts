/** A hypermedia link from the server: a feature's endpoint, whose presence grants access to it. */
export interface ResourceLink {
  feature: string;
  link: string;
  /** Single sign-on links carry their form body here. */
  name?: string;
}

/** True when every one of the named features has a link. */
export const hasResources = (
  resources: readonly ResourceLink[],
  names: string | readonly string[],
): boolean => {
  const wanted = typeof names === 'string' ? [names] : names;
  return (
    wanted.length > 0 &&
    wanted.every((name) => resources.some(({ feature, link }) => feature === name && link))
  );
};
