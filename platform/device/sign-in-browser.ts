/**
 * Shows a page of the web inside the app until the page sends the guest back to the app. It shares
 * nothing with the app but the address that it ends with.
 */
export interface SignInBrowser {
  /** The address to be sent back to; the preview can't be reached by the app's own scheme. */
  toRedirectUri(configured: string): string;
  /** The address with which the guest came back, or null when they closed the page. */
  open(url: string, redirectUri: string): Promise<string | null>;
}
