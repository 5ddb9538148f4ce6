import { share } from "vornix/widgets/layout/share";

/** Opens the browser's dialog to share the page. */
export const sharePage = (title: string, _address: string, text: string) =>
  void share({ message: text, title, url: location.href });
