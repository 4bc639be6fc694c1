export interface FindCareLink {
  href: string;
  /** The form body to post to a single sign-on page. */
  name?: string;
}

export type FindCareLinkName =
  | 'zelisSsoUrl'
  | 'locarraSsoUrl'
  | 'locarraPdf'
  | 'mdLiveSsoUrl'
  | 'dr-on-demand'
  | 'virtualCareUrl'
  | 'dentalUrl'
  | 'teladocUrl'
  | 'teladocStore';

/** The services that a member may use. */
export interface FindCareResponse {
  /** "INTERNAL" opens the provider directory's own site instead of its single sign-on page. */
  ipfSite?: string;
  nurseline?: { phoneNumber: string };
  _links?: Partial<Record<FindCareLinkName, FindCareLink>>;
}
