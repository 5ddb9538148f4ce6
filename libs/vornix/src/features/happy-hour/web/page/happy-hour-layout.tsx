import { observer } from "mobx-react-lite";
import type { HappyHourSection } from "vornix/foundation/brands/happy-hour-page";
import { useHappyHour } from "../use-happy-hour";
import { CategoryTemplate } from "./categories/category-template";
import { HeadingBanner } from "./sections/heading-banner";
import { HeroBanner } from "./sections/hero-banner";
import { HHDisclaimer } from "./sections/hh-disclaimer";
import { LocationBanner } from "./sections/location-banner";
import { StickyImage } from "./sections/sticky-image";

/** A section of the page. */
export const HappyHourLayout = observer(function HappyHourLayout(section: HappyHourSection) {
  const { selectedRestaurantHappyHourDetails: details } = useHappyHour().happyHourModel;
  if (!details) return null;
  const { header, locationDetail, bodyHeaderText, disclaimer } = details;
  switch (section.type) {
    case "HERO_BANNER":
      return header ? <HeroBanner {...header} /> : null;
    case "LOCATION_BANNER":
      return <LocationBanner formats={section.format} {...locationDetail} />;
    case "HEADING_BANNER":
      return bodyHeaderText ? <HeadingBanner text={bodyHeaderText} /> : null;
    case "CATEGORY":
      return <CategoryTemplate {...section} />;
    case "STICKY_IMAGE":
      return <StickyImage {...section} />;
    case "DISCLAIMER":
      return <HHDisclaimer {...disclaimer} />;
    default:
      return null;
  }
});
