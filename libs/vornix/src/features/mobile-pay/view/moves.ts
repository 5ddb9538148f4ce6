/** The ways from Mobile Pay to other screens, which the app and the web site have each their own. */
export interface MobilePayMoves {
  goHome: () => void;
  /** Opens the explanation of how Mobile Pay works. */
  explain: () => void;
  /** Follows an order by its token. */
  trackOrder: (token: string) => void;
}
