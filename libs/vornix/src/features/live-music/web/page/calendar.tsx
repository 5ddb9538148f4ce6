import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVPDFViewer } from "vornix/widgets/kv/kv-pdf-viewer";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText } from "vornix/widgets/kv/kv-text";

const show = { i18Key: "label.live_music.view_pdf_cta", defaultValue: "VIEW MUSIC CALENDAR" };

export const Calendar = ({ pdfLink }: { pdfLink: string }) => (
  <KVContainer halign="center" maxWidth="100%" width={{ base: "90%", md: "900px" }}>
    <KVText.Heading2 i18nKey="text.live_music.calendar_heading" textAlign="center">
      MUSIC CALENDAR & SCHEDULE
    </KVText.Heading2>
    <KVSpacer size="lg" />
    <KVPDFViewer
      dataLinkInfo="see who's playing|enlarge-calendar icon"
      height={{ base: "240px", md: "697px" }}
      mobileCTA={show}
      pdfLink={pdfLink}
      width="100%"
    />
  </KVContainer>
);
