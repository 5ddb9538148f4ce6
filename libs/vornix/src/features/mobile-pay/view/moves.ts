/** Implemented by the app and by the site. */
export interface MobilePayMoves {
  goHome: () => void;
  /** Opens the explanation of how Mobile Pay works. */
  explain: () => void;
  trackOrder: (token: string) => void;
}
