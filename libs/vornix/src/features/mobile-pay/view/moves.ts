/** The ways from Mobile Pay to other screens, which the app and the web site have each their own. */
export interface MobilePayMoves {
  goHome: () => void;
  /**
   * Opens the camera; it hands over what a code says, and closes. In a browser there is none: the
   * phone's own camera opens such codes there.
   */
  scanCode?: (onText: (text: string) => void) => void;
  /** Opens the explanation of how Mobile Pay works. */
  explain: () => void;
  /** Follows an order by its token. */
  trackOrder: (token: string) => void;
}
