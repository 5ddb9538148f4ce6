import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { CardTile, MaskedNumber, tileWidth } from "../card-tile";
import { RefreshButton } from "./refresh-button";

interface GiftCardProps {
  cardNo: string;
  /** In dollars. */
  availableBalance: number;
  onPress?: () => void;
  isDisabled?: boolean;
  isSelected?: boolean;
  onRefreshBalance: () => void;
  isRefreshing?: boolean;
}

/** A saved gift card with its balance. */
export function GiftCard(props: GiftCardProps) {
  const { cardNo, availableBalance, onPress, isDisabled, isSelected, isRefreshing } = props;
  return (
    <VStack space={3} width={tileWidth}>
      <CardTile
        cover={
          isRefreshing && (
            <Center bottom={0} left={0} position="absolute" right={0} top={0}>
              <Spinner color="white" variant="myAccount_paymentOptions_gc_isRefershing" />
            </Center>
          )
        }
        isFaded={isDisabled || !(availableBalance > 0)}
        isSelected={isSelected}
        onPress={onPress}
        variant="giftCardContainer_Box"
      >
        <HStack alignItems="center" justifyContent="space-between">
          <BrandIcon
            height={20}
            iconName="mobile-giftcard-brand-logo"
            variant="mobileGiftCardBrandLogo"
            width={60}
          />
          <Text variant="myAccount_paymentOptions_gc_label">Gift Card</Text>
        </HStack>
        <MaskedNumber
          digits={{ variant: "myAccount_paymentOptions_gc_number" }}
          mask={{ variant: "myAccount_paymentOptions_gc_maskedNumber" }}
          number={cardNo}
        />
        <VStack>
          <Text lineHeight={12} pb={0} variant="myAccount_paymentOptions_gc_availableBalText">
            Available Balance
          </Text>
          <Text lineHeight={16} variant="myAccount_paymentOptions_gc_availableBal">
            {`$${availableBalance.toFixed(2)}`}
          </Text>
        </VStack>
      </CardTile>
      <RefreshButton
        buttonLabel="REFRESH BALANCE"
        buttonProps={{
          bg: "gcBalanceRefreshBGColor",
          borderColor: "gcBalanceRefreshBorderTextColor",
        }}
        i18Key="button.gc.refreshBalance"
        onRefresh={props.onRefreshBalance}
        refreshIcon="refresh-icon-gift-card"
        textProps={{ variant: "gc_refreshBalance_cta_text" }}
      />
    </VStack>
  );
}
