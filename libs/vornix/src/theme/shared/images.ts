import type { StyleRecord } from "vornix/ui/style/style-types";
import { borderRadiusValue } from "./slot-radii";
import type { Slots } from "./slots";

const roundedPicture = {
  borderRadius: 10,
  height: "98px",
  width: "98px",
} satisfies StyleRecord;

/** `BrandIcon` reads numbers in `width` and `height` as points. */
export const images = {
  borderRadiusValue,
  breadSticksBannerImage: { height: "66px", width: "66px" },
  cartItemImage: { borderRadius: "md", height: "70px", width: "100px" },
  cart_overlay_pickup_date_brand_icon: { height: 20, mr: 0, width: 20 },
  cart_overlay_pickup_time_brand_icon: { height: 20, mr: 0, width: 20 },
  menu_item_card_vertical_image_border_radius: 8,
  mobileHeader_cart_icon: { height: 27, width: 27 },
  mobileHeader_location_icon: { height: 27, width: 27 },
  rd_spl_hours_icon: { height: 11, position: "absolute", right: 0, top: 0, width: 11 },
  rd_spl_hours_legend: { height: 11, mr: 1, width: 11 },
  restaurantDetails_RestInfo_BrandIcon: { borderRadius: 10 },
  restaurantDetails_RestInfo_BrandIconLg: { borderRadius: 10 },
  restaurantDetails_RestInfo_FavoriteIconLg: { height: 15, width: 15 },
  restaurantDetails_RestInfo_ImageLg: roundedPicture,
  restaurantDetails_RestInfo_Mob_Image: roundedPicture,
} satisfies Slots;
