/* The private dining pages, for the group's own web pages. */
export { PrivateDiningConfirmation } from "vornix/features/private-dining/web/confirmation/private-dining-confirmation";
export {
  Amenities,
  BridalEvents,
  Celebrations,
  CorporateEvents,
  FloorPlan,
  GalleryPage as PDGalleryPage,
  HomePage as PrivateDiningLandingPage,
  MenuPage as PDMenuPage,
} from "vornix/features/private-dining/web/landing/landing-pages";
export { RequestFlow as PrivateDiningRequestFlow } from "vornix/features/private-dining/web/request/request-flow";
