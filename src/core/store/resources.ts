import type { DocumentLinks } from './member';

/** A hypermedia link from the server: a feature's endpoint, whose presence grants access to it. */
export interface ResourceLink {
  feature: string;
  link: string;
  /** Single sign-on links carry their form body here. */
  name?: string;
}

/**
 * Converts a document's links to a feature lookup list. Throws if the links are missing. A null link means
 * the member doesn't have that feature.
 */
export const assembleFeatureLinks = (links: DocumentLinks): ResourceLink[] =>
  Object.entries(links).flatMap(([feature, link]) =>
    feature === 'self' || typeof link?.href !== 'string'
      ? []
      : { feature, link: link.href, ...(link.name && { name: link.name }) },
  );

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
