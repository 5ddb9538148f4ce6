/* Helpers from `widgets/layout/`, for the group's own web pages. */
export { checkIsMobile } from "vornix/widgets/layout/check-is-mobile";
export { getGiftCardDataObjForUI } from "vornix/widgets/layout/gift-card-data";
export { hexToRgba } from "vornix/widgets/layout/hex-to-rgba";
export { imageAspectratio } from "vornix/widgets/layout/image-aspect-ratio";
export { getBounds, getMinOrMax } from "vornix/widgets/layout/map-bounds";
export { scaling } from "vornix/widgets/layout/scaling";
export {
  getPaddiingTop,
  getPadiingBottom,
  removePaddingIfKeyboardOpen,
} from "vornix/widgets/layout/screen-edges";
export { share } from "vornix/widgets/layout/share";
export { getTextFromHtml, parseHTMLWithImages } from "vornix/widgets/layout/text-from-html";
export { webToMobileSite } from "vornix/widgets/layout/web-addresses";
