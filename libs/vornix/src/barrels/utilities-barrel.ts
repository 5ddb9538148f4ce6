/* The helpers for layouts in one place, for screens and for the web site's pages. */
export * from "vornix/widgets/layout/check-is-mobile";
export * from "vornix/widgets/layout/gift-card-data";
export * from "vornix/widgets/layout/hex-to-rgba";
export * from "vornix/widgets/layout/image-aspect-ratio";
export * from "vornix/widgets/layout/map-bounds";
export * from "vornix/widgets/layout/scaling";
export * from "vornix/widgets/layout/screen-edges";
export * from "vornix/widgets/layout/share";
export * from "vornix/widgets/layout/text-from-html";
export * from "vornix/widgets/layout/web-addresses";
