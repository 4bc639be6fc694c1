export interface PageState {
  url: string;
  isLoading: boolean;
}

export interface PageFailure {
  /** The HTTP status or the platform's error code. */
  code: number;
  description: string;
}

export interface WebViewProps {
  /** The accessibility label. */
  title: string;
  url: string;
  /** Defaults to GET. */
  method?: string;
  headers?: Readonly<Record<string, string>>;
  /** A URL-encoded form body, sent with POST. */
  body?: string;
  /** Disables caching and saved form data. */
  isPrivate?: boolean;
  /** Closes the keyboard of a page that stays loaded while it can't be seen. */
  isHidden?: boolean;
  testID?: string;
  onPageChange?: (state: PageState) => void;
  onFailure?: (failure: PageFailure) => void;
}

/** What a page is loaded with. */
export type PageRequest = Pick<WebViewProps, 'url' | 'method' | 'body'>;
