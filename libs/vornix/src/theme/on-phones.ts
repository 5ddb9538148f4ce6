import type { StyleRecord } from "vornix/ui/style/style-types";

/** What both phones have, where the web keeps the shared slot's value. */
export const onPhones = (record: StyleRecord) => ({ _ios: record, _android: record });

/** The fill of a gift card on the web; phones draw it from the brand's colour tokens. */
export const giftCardOnWeb = (background: string) => ({
  _web: { bg: null, style: { backgroundImage: background } },
});
