import { share } from "vornix/widgets/layout/share";

export const sharePage = (title: string, _address: string, text: string) =>
  void share({ message: text, title, url: location.href });
