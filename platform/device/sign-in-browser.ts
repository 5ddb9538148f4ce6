/** Shows a web page inside the app until the page redirects to the app. */
export interface SignInBrowser {
  /**
   * Returns the redirect URL. The preview replaces the configured one, because a browser can't open
   * the app's scheme.
   */
  toRedirectUri(configured: string): string;
  /** Resolves to the redirect's URL, or to null if the guest closed the page. */
  open(url: string, redirectUri: string): Promise<string | null>;
}
