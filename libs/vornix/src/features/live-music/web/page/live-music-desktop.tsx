import { observer } from "mobx-react-lite";
import { useAct } from "../use-live-music";
import { Act } from "./act";
import { Calendar } from "./calendar";
import { ContentSection } from "./content-section";
import { PageActions } from "./page-actions";
import { ReserveNow } from "./reserve-now";
import { TalentBanner } from "./talent-banner";
import { TopBanner } from "./top-banner";

/** The page in wide windows. */
export const LiveMusicDesktop = observer(function LiveMusicDesktop() {
  const { pdfURL } = useAct();
  return (
    <>
      <TopBanner />
      <ContentSection bgSize="cover" space="4xl">
        <Act px={{ base: "136px", lg: "160px" }} />
        {pdfURL ? <Calendar pdfLink={pdfURL} /> : null}
        <PageActions direction="horizontal" pdfLink={pdfURL} />
        <ReserveNow isWide />
        <TalentBanner isWide width="980px" />
      </ContentSection>
    </>
  );
});
