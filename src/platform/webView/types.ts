export interface PageState {
  address: string;
  isLoading: boolean;
}

export interface PageFailure {
  /** The HTTP status, or the platform's own number of the error. */
  code: number;
  description: string;
}

export interface WebViewProps {
  /** Names the page to screen readers. */
  title: string;
  address: string;
  /** GET when absent. */
  method?: string;
  headers?: Readonly<Record<string, string>>;
  /** A form, as name=value pairs joined by "&"; sent with POST. */
  body?: string;
  /** Keeps no page and no entry after the view closes. */
  isPrivate?: boolean;
  testID?: string;
  onPageChange?: (state: PageState) => void;
  onFailure?: (failure: PageFailure) => void;
}
