/*
 * Applies one link style to the header's links, while `headerText` takes only its colour and keeps
 * its own size.
 */
import type { StyleRecord } from "vornix/ui/style/style-types";
import type { OwnComponents } from "../../merge-brand";

export const headerLinks = (link: StyleRecord): OwnComponents => ({
  Button: { variants: { changeLocationLink: { _text: link } } },
  Text: {
    variants: {
      btnText: link,
      headerText: { color: link.color },
      locationText: link,
      phoneNumberText: link,
    },
  },
});
