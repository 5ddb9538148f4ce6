/*
 * Shows the larger widgets with made-up data: a receipt in one stage, and questions, contacts, a
 * restaurant's address and a PDF in the other. Loading the module passes sample texts to
 * `initi18n`, and the accordion looks them up by key when it renders. The receipt gets its names
 * and amounts through props instead.
 */
import { initi18n } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { WebStage } from "../../../../../gallery/web-stage";
import { BrandIcon } from "../small/brand-icon";
import { DesignToken } from "./design-token";
import { KVAccordion } from "./kv-accordion";
import { KVBackgroundContainer } from "./kv-background-container";
import { KVDivider } from "./kv-divider";
import { KVGuestRelationsSection } from "./kv-guest-relations-section";
import { KVPDFViewer } from "./kv-pdf-viewer";
import { KVReceipt } from "./kv-receipt";
import { KVRestaurantAddressWithChangeLocationCard } from "./kv-restaurant-address-with-change-location-card";

// The accordion joins a prefix and a number, so `question1` belongs with `answer1`. Question 1 has
// an answer and can be opened, 2 has none and becomes a plain row, 3 has no text and is skipped,
// and 4 has markup within its text. `void` marks that the result isn't awaited.
void initi18n({
  appConfigData: {
    question1: "Can I order ahead?",
    answer1: "You can, in the app and <a href='https://example.com'>on this site</a>.",
    question2: "<a href='https://example.com'>Where are you?</a>",
    question4: "Do you <b>deliver</b>?",
    answer4: "Within ten miles.",
  },
});

/**
 * The amounts are ready-made strings that agree with each other, so a change to one needs a change
 * to the rest. The items give 18.49 + 1.50 + 3.00 + 0.00 = 22.99, which makes each price that of
 * its whole line, whatever the quantity. Then 22.99 - 2.00 + 1.21 = 22.20, paid as 20.00 + 2.20,
 * which leaves the balance of 0.00.
 */
export const Receipt = () => (
  <WebStage>
    <KVBackgroundContainer color={DesignToken.color.DarkFill} halign="center" p={6}>
      <Box maxW={418} width={DesignToken.width.receiptContainer}>
        <KVReceipt.Container zigZagEdgeColor="WhiteFill">
          <KVBackgroundContainer color={DesignToken.color.WhiteFill} p={5}>
            <KVReceipt.CheckItems
              checkItems={[
                {
                  name: "Tour of the house with a long name",
                  price: "18.49",
                  quantity: "1",
                  subItems: [
                    { name: "Extra sauce", price: "1.50", quantity: "2" },
                    { name: "Salad", price: "3.00", quantity: "1" },
                  ],
                },
                { name: "Water", price: "0.00", quantity: "2" },
              ]}
            />
            <KVDivider my={3} size={1} />
            <KVReceipt.BillingTotal
              discount="-2.00"
              salesTax="1.21"
              subtotal="22.99"
              total="22.20"
            />
            <KVDivider my={3} size={1} />
            <KVReceipt.PaymentDetails
              paymentDetails={[
                { method: "(1111) Visa", amount: "20.00" },
                { method: "(4321) Gift Card", amount: "2.20" },
              ]}
            />
            <KVReceipt.AmountDetail label="Balance" value="0.00" />
          </KVBackgroundContainer>
        </KVReceipt.Container>
      </Box>
    </KVBackgroundContainer>
  </WebStage>
);

/**
 * Of the ten numbers the accordion tries, only 1, 2 and 4 have a question. Number 4 is therefore
 * the last row and has no border below it. Each contact is derived from its title, so "Press" also
 * gives the key "Press.email".
 */
export const Blocks = () => (
  <WebStage>
    <KVAccordion
      icon={<BrandIcon alt="" height={20} iconName="cross" width={20} />}
      itemCount={10}
      summaryKey="answer"
      titleKey="question"
    />
    <KVGuestRelationsSection
      emailsData={["Guests", "Press", "Suppliers"].map((title) => ({
        title,
        titleRB: title,
        email: `${title.toLowerCase()}@example.com`,
        emailRB: `${title}.email`,
      }))}
    />
    <KVRestaurantAddressWithChangeLocationCard
      onChangeLocation={() => {}}
      retaurantDetails={{
        restaurantName: "Orlando Millenia",
        phoneNumber: "4075551234",
        address: {
          street1: "1537 Conroy Road",
          city: "Orlando",
          stateCode: "FL",
          zipCode: "328391234",
          country: "US",
        },
      }}
    />
    <KVPDFViewer
      dataLinkInfo="calendar"
      height="240px"
      mobileCTA={{ i18Key: "label.live_music.view_pdf_cta", defaultValue: "VIEW MUSIC CALENDAR" }}
      pdfLink="/icons/calendar.pdf"
      width={{ base: "90%", lg: 900 }}
    />
  </WebStage>
);
