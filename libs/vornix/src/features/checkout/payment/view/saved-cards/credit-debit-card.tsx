import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { CardTile, MaskedNumber } from "../card-tile";
import { cardFace } from "./card-faces";

interface CreditDebitCardProps {
  /** The card's token, whose last four characters are those of its number. */
  cardNo: string;
  holderName?: string;
  /** For example "12/29". */
  validThru: string;
  cardType?: string | null;
  isSelected?: boolean;
  isDisabled?: boolean;
  isDefault?: boolean;
  isExpired?: boolean;
  /** Called at every press, even if the card is disabled. */
  onPress?: () => void;
}

/** A saved card in the colours of its type. */
export function CreditDebitCard(props: CreditDebitCardProps) {
  const { cardNo, cardType, isDefault, isExpired, isDisabled, isSelected, onPress } = props;
  const { logo, height, width, gradient, textColor } = cardFace(cardType);
  const color = textColor ?? "mobilePaymentsCardTextColor";
  const small = { color, fontSize: 10, lineHeight: 14 } as const;
  return (
    <CardTile
      bg={{ linearGradient: { colors: gradient, start: [0, 0], end: [1, 0] } }}
      isFaded={isDisabled}
      isSelected={isSelected}
      onPress={onPress}
      variant="borderRadiusValue"
    >
      {isDefault && (
        <BrandIcon
          alt="Default card"
          height={40}
          iconName="default-ribbon"
          left={0}
          position="absolute"
          top={0}
          width={40}
        />
      )}
      <HStack
        alignItems="center"
        flexDirection={cardType?.toLowerCase() === "jcb" ? "row-reverse" : "row"}
        height="20px"
        justifyContent="space-between"
        ml={isDefault ? 4 : 0}
      >
        <BrandImage
          alt={cardType ?? ""}
          fileName={logo}
          height={`${height}px`}
          resizeMode="contain"
          width={`${width}px`}
        />
        {isExpired && (
          <Box bg="myAccountCardBackground" px={1} rounded={2}>
            <Text color="cardExpiredColor" fontSize={8} fontWeight={600} lineHeight={12}>
              Card Expired
            </Text>
          </Box>
        )}
      </HStack>
      <MaskedNumber
        digits={{ color, fontSize: 12 }}
        mask={{ color, fontSize: 11 }}
        number={cardNo}
      />
      <HStack justifyContent="space-between" space={2}>
        <Text {...small} flexShrink={1} noOfLines={1}>
          {props.holderName}
        </Text>
        <Text {...small}>{props.validThru}</Text>
      </HStack>
    </CardTile>
  );
}
