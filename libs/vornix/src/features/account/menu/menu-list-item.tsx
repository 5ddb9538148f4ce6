import type { IconName } from "vornix/assets/icon-names";
import { PhoneLink } from "vornix/features/orders/confirmation/view/phone-link";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text, type TextProps } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useFollowLink } from "vornix/widgets/tracking/use-follow-link";
import { cardShadow } from "../card-shadow";

interface MenuListItemProps {
  title: string;
  subTitle?: string | false | null;
  leftIconName: IconName;
  /** Further lines of text. The second line and the phone number are shown only with the first. */
  subText?: string | null;
  subText2?: string | null;
  /** Shown as a link that calls the number. */
  mobileNumber?: string | null;
  onClick?: () => void;
  /** The path that the card opens on web pages. Replaces `onClick`. */
  href?: string;
  isActive?: boolean;
}

/** A card of the account's menu. */
export function MenuListItem(props: MenuListItemProps) {
  const {
    title,
    subTitle,
    leftIconName,
    subText,
    subText2,
    mobileNumber,
    isActive = false,
    href,
  } = props;
  const follow = useFollowLink(href) as unknown as () => void;
  return (
    <Pressable
      _pressed={{ opacity: 0.7 }}
      // With a phone number, the card isn't a single button to screen readers, so that they can
      // reach the number.
      accessible={!mobileNumber}
      accessibilityRole={href ? "link" : "button"}
      aria-current={href && isActive ? "page" : undefined}
      href={href}
      isActive={isActive}
      minH="64px"
      onPress={href ? follow : props.onClick}
      style={cardShadow}
      variant="myAccount_menuListItem_pressable"
    >
      <BrandIcon alt="" height={24} iconName={leftIconName} width={24} />
      <VStack flex={1} pl={4}>
        <Text
          color={
            isActive ? "myAccountMenuItemActiveTextColor" : "myAccountMenuItemInActiveTextColor"
          }
          variant="myAccount_MenuListItem_cardText_title"
        >
          {title}
        </Text>
        <Line
          text={subTitle}
          variant={`myAccount_MenuListItem_cardText_subTitle${subText ? "" : "2"}`}
        />
        <Line text={subText} variant="myAccount_MenuListItem_cardText_subText" />
        <Line text={subText && subText2} variant="myAccount_MenuListItem_cardText_subText" />
        {subText && (
          <PhoneLink phoneNumber={mobileNumber} variant="myAccountLocationCardPhoneNumber" />
        )}
      </VStack>
    </Pressable>
  );
}

const Line = ({ text, ...style }: TextProps & { text?: string | false | null }) =>
  text ? (
    // Thin letters of this size are hard to read.
    <Text fontWeight={400} {...style}>
      {text}
    </Text>
  ) : null;
