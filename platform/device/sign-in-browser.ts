/** Shows a provider's sign-in page. */
export interface SignInBrowser {
  /**
   * Returns the redirect URL. In a browser, this isn't the configured one, because browsers can't
   * open the app's scheme.
   */
  toRedirectUri(configured: string): string;
  /** Resolves to the redirect's URL, or to null if the guest closed the page. */
  open(url: string, redirectUri: string): Promise<string | null>;
}
