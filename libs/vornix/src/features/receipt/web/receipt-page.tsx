import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { DesignToken } from "vornix/widgets/kv/design-token";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVDivider } from "vornix/widgets/kv/kv-divider";
import { KVReceipt } from "vornix/widgets/kv/kv-receipt";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText } from "vornix/widgets/kv/kv-text";
import { NoReceipt } from "./no-receipt";
import { CheckFooter, RestaurantHead, StaffNames } from "./receipt-parts";
import { useReceiptPortal } from "./use-receipt-portal";

/** The page with the receipt that was found, and a button to print it. */
export const Receipt = observer(function Receipt() {
  const { receiptPortalModel: model, rootStore } = useReceiptPortal();
  if (!model.hasReceipt) return <NoReceipt />;
  const { receiptItems = [] } = model.receiptDetails;
  const line = <KVDivider color={DesignToken.color.lineStroke} my={4} size={1} />;
  return (
    <KVBackgroundContainer
      color={DesignToken.color.DarkFill}
      halign="center"
      py={{ base: 8, lg: 12 }}
    >
      <KVContainer maxW={418} width={DesignToken.width.receiptContainer}>
        <KVText.Heading2 aria-level={1} textAlign="center">
          {t("text.receiptPortal.receiptPage_heading", `RECEIPT - ${model.orderType ?? ""}`)}
        </KVText.Heading2>
        <KVSpacer size="md" />
        <KVReceipt.Container zigZagEdgeColor="WhiteFill">
          <KVBackgroundContainer color={DesignToken.color.WhiteFill} px={5} py={6}>
            <RestaurantHead restaurant={model.receiptRestaurant} />
            {line}
            <StaffNames details={model.receiptDetails} divider={line} />
            <KVReceipt.CheckItems
              checkItems={receiptItems.map(({ modifiers, ...item }) => ({
                ...inWords(item),
                subItems: modifiers.filter(({ itemPrice }) => Number(itemPrice) > 0).map(inWords),
              }))}
            />
            {line}
            <KVReceipt.BillingTotal
              deliveryFee={model.deliveryFee}
              discount={model.discountAmount}
              gratuity={model.tipAmount}
              salesTax={model.taxAmount ?? ""}
              subtotal={model.subTotal ?? ""}
              total={model.totalAmount ?? ""}
            />
            {line}
            <KVReceipt.PaymentDetails
              paymentDetails={model.paymentItems.map(({ amount = "", last4Digits, type = "" }) => ({
                amount,
                method: last4Digits ? `(${last4Digits}) ${type}` : type,
              }))}
            />
            {line}
            <CheckFooter
              brand={rootStore.common.appAttributes?.currentConceptCode}
              details={model.receiptDetails}
            />
          </KVBackgroundContainer>
        </KVReceipt.Container>
        <KVSpacer size="xl" />
        <KVButton.Solid
          dataSet={{ onScreenOnly: "true" }}
          i18nKey="label.receiptPortal.sendReceipt_buttonLabel"
          onPress={() => rootStore.common.print()}
          size="large"
        >
          PRINT RECEIPT
        </KVButton.Solid>
      </KVContainer>
    </KVBackgroundContainer>
  );
});

interface Line {
  itemName: string;
  itemPrice?: string;
  quantity?: number;
}

const inWords = ({ itemName: name, itemPrice: price = "", quantity = 1 }: Line) => ({
  name,
  price,
  quantity: String(quantity),
});
