import { observer } from "mobx-react-lite";
import { useAct } from "../use-live-music";
import { Act } from "./act";
import { Calendar } from "./calendar";
import { ContentSection } from "./content-section";
import { PageActions } from "./page-actions";
import { ReserveNow } from "./reserve-now";
import { TalentBanner } from "./talent-banner";
import { LocationComponentForMobile, TopBanner } from "./top-banner";

/** The page in narrow windows. */
export const LiveMusicMobile = observer(function LiveMusicMobile() {
  const { pdfURL } = useAct();
  return (
    <>
      <TopBanner />
      <ContentSection bgSize="stretch" space="2xl">
        <LocationComponentForMobile />
        <Act />
        {pdfURL ? <Calendar pdfLink={pdfURL} /> : null}
        <PageActions direction="vertical" pdfLink={pdfURL} />
        <ReserveNow />
        <TalentBanner width={{ base: "100%", md: "80%" }} />
      </ContentSection>
    </>
  );
});
