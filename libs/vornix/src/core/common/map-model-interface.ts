/** The group's own pages call these members. */
export interface MapModelInterface {
  showInteractiveMap: boolean;
  switchToInteractiveMap: () => void;
}
