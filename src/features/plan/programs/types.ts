export interface EapLink {
  href?: string;
  title?: string;
}

export interface EapResource {
  title?: string;
  _links?: { web?: EapLink; phone?: EapLink };
}

export interface EapResponse {
  title?: string;
  /** HTML. */
  content?: string;
  /** The first has the web link, the second the phone link. */
  resources?: EapResource[];
}
