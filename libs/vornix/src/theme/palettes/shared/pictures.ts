/*
 * Adjusts the themes' shared pictures to the sizes of the web site. The shared images are spread
 * first, and the entries after them replace single icons. A new `_web` part replaces the old one
 * completely, since the spread is shallow.
 */
import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../../merge-brand";
import { images } from "../../shared/images";

const square = (side: StyleRecord["height"]) => ({ height: side, width: side });

/**
 * `sharedComponents` has its own `cartItemImage` for all palettes, so the themes' version is left
 * out here and can't compete with it.
 */
const { cartItemImage: _inAllPalettes, ...themeImages } = images;
/**
 * The icon for the pickup time uses this record too, so date and time look alike.
 */
const orderIcon = { ...images.cart_overlay_pickup_date_brand_icon, _web: square(5) };

export const pictures = {
  Image: {
    variants: {
      ...themeImages,
      cart_overlay_pickup_date_brand_icon: orderIcon,
      cart_overlay_pickup_time_brand_icon: orderIcon,
      editWaitlist_LocationHeader_Icon: { _web: { height: 8, width: 6 } },
      // A function, because the pin grows from 6 to 8 while active. Without the flag it stays at
      // 6.
      favorite_pin_fill_brand_icon: ({ active }: SlotProps) => ({
        ...square(active ? 8 : 6),
        _web: { bottom: "2px" },
      }),
      location_search_exclamation_icon: { display: "none" },
      mobileHamburger_close_icon: square({ base: "28px", lg: "32px" }),
      mobileHeader_cart_icon: { ...images.mobileHeader_cart_icon, _web: square(8) },
      mobileHeader_location_icon: { _web: square(8) },
      restaurantDetails_RestInfo_ImageLg: {
        ...images.restaurantDetails_RestInfo_ImageLg,
        _web: { height: { base: "97px", lg: "89px" }, width: { base: "97px", lg: "94px" } },
      },
      restaurantDetails_RestInfo_Mob_Image: {
        ...images.restaurantDetails_RestInfo_Mob_Image,
        _web: { height: { base: "97px", lg: "210px" }, width: { base: "97px", lg: "220px" } },
      },
    },
  },
} satisfies OwnComponents;
