import type { ComponentType } from "react";
import { PDPageType } from "../model/pages";
import { ContentRenderer } from "./content-renderer";
import { EventGuide } from "./event-guide";
import { FloorPlanLinksSection } from "./floor-plan-links-section";
import { PageWrapper } from "./page-wrapper";
import { SampleMenus } from "./sample-menus";

interface LandingPageProps {
  route: string;
}

/** Creates a page about private dining: the server's texts, and an optional section below them. */
const landingPage = (pageType: PDPageType, Section?: ComponentType) =>
  function LandingPage({ route }: LandingPageProps) {
    return (
      <PageWrapper currentRoute={route}>
        <ContentRenderer pageType={pageType}>{Section && <Section />}</ContentRenderer>
      </PageWrapper>
    );
  };

export const HomePage = landingPage(PDPageType.Home, EventGuide);
export const FloorPlan = landingPage(PDPageType.Plan, FloorPlanLinksSection);
export const MenuPage = landingPage(PDPageType.Menu, SampleMenus);
export const GalleryPage = landingPage(PDPageType.Gallery);
export const CorporateEvents = landingPage(PDPageType.Corporate);
export const Celebrations = landingPage(PDPageType.Celebrations);
export const BridalEvents = landingPage(PDPageType.Bridal);
export const Amenities = landingPage(PDPageType.Amenities);
