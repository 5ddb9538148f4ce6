import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { toCents, toDollars } from "vornix/features/checkout/payment/amounts/cents";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { PopoverWrapper } from "vornix/widgets/tooltips/popover-wrapper";
import { dishesInBag, itemsInBag } from "../order/items-in-bag";
import { activeMobilePay } from "../paying-store";
import { CouponCode } from "./coupon-code";
import { PaymentTile } from "./payment-tile";

interface OrderSummaryProps {
  /** Opens the list of the order's items. */
  openOrderSummary?: () => void;
  onApplyCoupon: () => void;
  onRemoveCoupon: () => void;
  showCouponWidget: boolean;
  /** Set this if the store itself shows an error for a rejected coupon. */
  hideInLineCouponError?: boolean;
  /** Replaces the label "Coupon Code Applied". */
  couponCodeLabel?: string;
}

/** The price lines of an order or a check, above its total. */
export const OrderSummary = observer(function OrderSummary(props: OrderSummaryProps) {
  const payment = usePayment();
  const store = useStore();
  const { orderPriceInfo: prices, couponModel } = payment;
  const check = activeMobilePay(payment)?.checkModel;
  // While a check is being paid, ignore an order in the cart.
  const { cartOrder, orderInstructionModel: instructions } = (!check && store.checkout) || {};
  const write = (amount?: number | null) => payment.showFormattedPrice(amount);

  const isToGoDelivery = instructions?.isToGoDeliveryOrder;
  const isDelivered =
    isToGoDelivery || instructions?.orderTypeValue === ORDER_TYPES.CATERING_DELIVERY;
  const deliveryFee = isToGoDelivery ? cartOrder?.priceInfo?.fixedFee : cartOrder?.deliveryFee;
  const hasBag = instructions?.isTogoBagFeeEnabled && instructions.isBagFeeSelected;
  return (
    <VStack px={4} py={5} space={1}>
      <BagHeading openOrderSummary={props.openOrderSummary} />
      <PaymentTile
        amount={write(prices?.rawSubTotal)}
        title={check?.containsPreAppliedCoupons ? "Order Total" : "Subtotal"}
      />
      {isDelivered && (
        <PaymentTile
          amount={`$${Number(deliveryFee ?? 0).toFixed(2)}`}
          isStruckOut={store.common.getIsFreeDeliveryApplicable(
            couponModel.appliedCouponCode ?? "",
          )}
          title="Delivery Fee"
        />
      )}
      {isToGoDelivery && (
        <TaxesAndFees fee={cartOrder?.priceInfo?.variableFee} tax={prices?.tax} write={write} />
      )}
      <CouponCode
        discountAppliedLabelOverride={props.couponCodeLabel}
        hide={!props.showCouponWidget}
        hideInLineCouponError={props.hideInLineCouponError}
        onApply={props.onApplyCoupon}
        onRemove={props.onRemoveCoupon}
      />
      {check?.containsPreAppliedCoupons && (
        <PaymentTile amount={write(check.subtotalOnPrintedCheck)} title="Subtotal" />
      )}
      {hasBag && (
        <PaymentTile
          amount={write(cartOrder?.priceInfo?.bagFee)}
          title={t("label.baggingfee")}
          {...light}
        />
      )}
      {!isToGoDelivery && <PaymentTile amount={write(prices?.tax)} title="Taxes" {...light} />}
      {prices?.gratuityAlreadyPaid ? (
        <PaymentTile amount={write(prices.gratuityAlreadyPaid)} title="Gratuity" />
      ) : null}
    </VStack>
  );
});

const light = { amountProps: { fontWeight: 300 }, titleProps: { fontWeight: 300 } } as const;

/** Hidden in Mobile Pay. */
const BagHeading = observer(function BagHeading({
  openOrderSummary,
}: Pick<OrderSummaryProps, "openOrderSummary">) {
  const { flow } = usePayment();
  const itemCount = dishesInBag(useStore());
  if (flow !== PaymentFlow.CHECKOUT && flow !== PaymentFlow.GC_CHECKOUT) return null;
  return (
    <HStack alignItems="center" justifyContent="space-between" mb={2}>
      <Text color="role.heading" fontSize={20} role="heading" variant="title">
        Order Summary
      </Text>
      <Pressable
        alignItems="center"
        flexDirection="row"
        onPress={() => openOrderSummary?.()}
        space={1}
        {...extraTouchArea(12)}
      >
        <BrandIcon
          fill="secondary.300"
          height={20}
          iconName="checkout-cart-icon"
          variant="OrderInfoBannerCartIconBox"
          width={20}
        />
        <Text color="secondary.300" fontSize={14} variant="OrderInfoBannerCartIconText">
          {itemsInBag(itemCount)}
        </Text>
      </Pressable>
    </HStack>
  );
});

interface TaxesAndFeesProps {
  tax?: number | null;
  fee?: number | null;
  write: (amount: number) => string;
}

/** For to-go deliveries: the sum of taxes and fees, with a pop-up that lists both. */
function TaxesAndFees({ tax, fee, write }: TaxesAndFeesProps) {
  const line = { amountProps: tooltip, titleProps: tooltip };
  return (
    <PaymentTile amount={write(toDollars(toCents(tax) + toCents(fee)))} title="Taxes and Fees">
      <PopoverWrapper
        popoverContent={
          <VStack width="200px">
            <PaymentTile amount={write(tax ?? 0)} title="Tax" {...line} />
            <PaymentTile amount={write(fee ?? 0)} title="Service Fee" {...line} />
          </VStack>
        }
        showArrow
        triggerElement={<BrandIcon height={20} iconName="info-circle" width={20} />}
      />
    </PaymentTile>
  );
}

const tooltip = { color: "tooltipTextColor", fontSize: 13 } as const;
