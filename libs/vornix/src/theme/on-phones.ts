import type { StyleRecord } from "vornix/ui/style/style-types";

/** Applies a style on iOS and Android, but not on the web. */
export const onPhones = (record: StyleRecord) => ({ _ios: record, _android: record });

/** The background of gift cards on the web. */
export const giftCardOnWeb = (background: string) => ({
  _web: { bg: null, style: { backgroundImage: background } },
});
