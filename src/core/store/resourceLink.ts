/** A hypermedia link of a server document: where a feature's endpoint is, and the permission to use it. */
export interface ResourceLink {
  feature: string;
  link: string;
  /** Single sign-on links carry their form body here. */
  name?: string;
}
