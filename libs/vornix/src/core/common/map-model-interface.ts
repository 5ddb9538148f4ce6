/** The group's own pages use these members. */
export interface MapModelInterface {
  showInteractiveMap: boolean;
  switchToInteractiveMap: () => void;
}
