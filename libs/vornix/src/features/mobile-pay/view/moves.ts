/** Implemented by the app and by the site. */
export interface MobilePayMoves {
  goHome: () => void;
  /** Opens the explanation of how Mobile Pay works. */
  explain: () => void;
  /** Opens the tracking of an order. */
  trackOrder: (token: string) => void;
}
