import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Platform } from "react-native";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Input } from "vornix/ui/form/input";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { PaymentTile } from "./payment-tile";

interface CouponCodeProps {
  hide: boolean;
  onApply: () => void;
  onRemove: () => void;
  hideInLineCouponError?: boolean;
  /** Replaces the label "Coupon Code Applied". */
  discountAppliedLabelOverride?: string;
}

/** The field for a coupon code, or the discount of an applied coupon. */
export const CouponCode = observer(function CouponCode(props: CouponCodeProps) {
  const { couponModel: coupon } = usePayment();
  const [isOpen, setIsOpen] = useState(false);
  if (props.hide) return null;
  if (coupon.couponDiscount) {
    const remove = () => {
      setIsOpen(false);
      props.onRemove();
    };
    return <AppliedCoupon label={props.discountAppliedLabelOverride} onRemove={remove} />;
  }
  if (!isOpen) {
    return (
      <HStack alignItems="center" justifyContent="space-between" minH="32px">
        <Text variant="mpCouponLabel">Have a Coupon Code?</Text>
        <Pressable onPress={() => setIsOpen(true)} {...extraTouchArea(12)}>
          <Text variant="mpCouponAddLabel">ADD</Text>
        </Pressable>
      </HStack>
    );
  }
  const cancel = () => {
    setIsOpen(false);
    runInAction(() => {
      coupon.couponCode = "";
      coupon.isCouponValid = true;
    });
  };
  return (
    <VStack py={2} space={2}>
      <CouponInput onApply={props.onApply} />
      {!props.hideInLineCouponError && !coupon.isCouponValid && (
        <Text accessibilityLiveRegion="polite" color="role.error" fontSize={13} lineHeight={18}>
          {t("error.coupon.invalid", "Sorry, but this coupon has expired or not valid")}
        </Text>
      )}
      <Pressable alignSelf="flex-start" onPress={cancel} {...extraTouchArea(8)}>
        <Text variant="mpCouponAddLabel">CANCEL</Text>
      </Pressable>
    </VStack>
  );
});

const CouponInput = observer(function CouponInput({ onApply }: { onApply: () => void }) {
  const { couponModel: coupon } = usePayment();
  const isDisabled = !coupon.couponCode || coupon.isCouponLoading;
  return (
    <HStack space={2}>
      <Input
        accessibilityLabel="Add Coupon Code"
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
        autoFocus
        bg="checkoutCardsBg"
        flex={1}
        InputRightElement={
          coupon.couponCode ? (
            <Pressable
              accessibilityLabel="clear"
              onPress={() => {
                coupon.couponCode = "";
              }}
              {...extraTouchArea(10)}
            >
              <BrandIcon height={16} iconName="close" width={16} />
            </Pressable>
          ) : null
        }
        // On Android, this type turns off suggestions, which would change the code.
        keyboardType={Platform.OS === "android" ? "visible-password" : "default"}
        onChangeText={(code) => {
          coupon.couponCode = code;
        }}
        onSubmitEditing={() => {
          if (!isDisabled) onApply();
        }}
        pr={3}
        placeholder="Add Coupon Code"
        radiusValue={8}
        value={coupon.couponCode ?? ""}
        variant="outline"
      />
      <Button
        bg="secondary.300"
        isDisabled={isDisabled}
        minW="88px"
        onPress={() => onApply()}
        py={0}
        radiusValue={8}
      >
        {coupon.isCouponLoading ? <Spinner color="white" /> : "APPLY"}
      </Button>
    </HStack>
  );
});

interface AppliedCouponProps {
  label?: string;
  onRemove: () => void;
}

const AppliedCoupon = observer(function AppliedCoupon(props: AppliedCouponProps) {
  const { label = "Coupon Code Applied", onRemove } = props;
  const { couponModel: coupon } = usePayment();
  const { couponDiscount, appliedCouponCode, showCouponCode, canRemoveCoupon } = coupon;
  return (
    <VStack>
      <PaymentTile amount={`-$${Math.abs(couponDiscount ?? 0).toFixed(2)}`} title={label} />
      <HStack alignItems="center" justifyContent="space-between">
        <Text color="role.muted" flexShrink={1} fontSize={13}>
          {showCouponCode ? appliedCouponCode : ""}
        </Text>
        {canRemoveCoupon && (
          <Pressable onPress={onRemove} {...extraTouchArea(12)}>
            <Text variant="mpCouponAddLabel">Remove</Text>
          </Pressable>
        )}
      </HStack>
    </VStack>
  );
});
