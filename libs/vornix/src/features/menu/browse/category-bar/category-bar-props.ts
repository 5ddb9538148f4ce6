/** What the screen around the categories knows and does. */
export interface CategoryBarProps {
  /** Code of the category that the guest is at. */
  activeItem?: string | null;
  /** Takes the guest to a category. */
  onItemPress: (code: string) => void;
}
