import type { ReactNode } from "react";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { HStack } from "vornix/ui/elements/stack";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText } from "vornix/widgets/kv/kv-text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { ReceiptPortalModel } from "./receipt-portal-model";

type Details = Partial<ReceiptPortalModel["receiptDetails"]>;

/** The brand's logo, with the restaurant's name and address. */
export function RestaurantHead({ restaurant }: { restaurant?: RestaurantRecord | null }) {
  const { street1, street2, city, stateCode, zipCode } = restaurant?.contactDetail?.address ?? {};
  return (
    <KVContainer valign="center" halign="center">
      <BrandIcon alt="" height={16} iconName="brand-logo-receipt" width={40} />
      <KVSpacer size="xs" />
      <KVText.SubTitle textAlign="center">{restaurant?.restaurantName}</KVText.SubTitle>
      <KVText.TextMDark textAlign="center">
        {[street1, street2].filter(Boolean).join(" ")}
      </KVText.TextMDark>
      <KVText.TextMDark textAlign="center">{`${city}, ${stateCode} ${zipCode}`}</KVText.TextMDark>
    </KVContainer>
  );
}

interface StaffNamesProps {
  details: Details;
  /** Rendered below the names, if there are any. */
  divider: ReactNode;
}

/** The names of the managing partner and the server. */
export function StaffNames({ details, divider }: StaffNamesProps) {
  const { managingPartnerName, serverName } = details;
  if (!managingPartnerName && !serverName) return null;
  return (
    <>
      <Fact i18nKey="text.receiptPortal.managingPartnerName_title" value={managingPartnerName}>
        Managing Partner
      </Fact>
      <Fact i18nKey="text.receiptPortal.serverName_title" value={serverName}>
        Proudly Served by
      </Fact>
      {divider}
    </>
  );
}

interface FactProps {
  i18nKey: string;
  children: string;
  value?: string;
}

const Fact = ({ value, ...label }: FactProps) =>
  value ? (
    <HStack justifyContent="space-between" space={4}>
      <KVText.TextMDark {...label} />
      <KVText.TextMDark flexShrink={1} textAlign="right">
        {value}
      </KVText.TextMDark>
    </HStack>
  ) : null;

/** The numbers of the restaurant and the check, with the check's date and time. */
export function CheckFooter({ brand, details }: { brand?: string; details: Details }) {
  const { receiptCreationDate: day, receiptCreationTime: time } = details;
  return (
    <KVContainer valign="center" halign="center">
      <KVText.TextMDark>{`${brand} # ${details.receiptRestaurantNumber}`}</KVText.TextMDark>
      <KVText.TextMDark>{`Check # ${details.receiptNumber}`}</KVText.TextMDark>
      <KVText.TextMDark>{[day, time].filter(Boolean).join(" ")}</KVText.TextMDark>
    </KVContainer>
  );
}
