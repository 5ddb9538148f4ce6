import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { ShareButton } from "vornix/widgets/small/share-button";
import {
  EstWaitTimeAndRestDetails,
  type EstWaitTimeAndRestDetailsProps,
} from "./est-wait-time-and-rest-details";

interface WCACWaitTimeProps extends EstWaitTimeAndRestDetailsProps {
  /** Without a title, the subtitle is hidden too. */
  title?: string;
  subtitle?: string;
  partySize?: number;
  partySizeText: string;
  waitTimeInfo: string;
  /** Hides the picture at the bottom. */
  removeBrandImage?: boolean;
  showJWCShare?: boolean;
  jwcShare?: () => void;
}

/** A background that fades from the panel's colour to the page's. */
const wash = {
  linearGradient: { colors: ["role.panel", "role.page"], start: [0, 0], end: [0, 1] },
} as const;

/** The wait or the restaurant, with the party size and a note. */
export function WCACWaitTime(props: WCACWaitTimeProps) {
  const { title, subtitle, partySize, removeBrandImage } = props;
  return (
    <Box bg={wash}>
      <VStack alignItems="center" px={4} py={6} space={4}>
        {title ? (
          <VStack alignItems="center" space={1}>
            <Text mb={0} role="heading" variant="jwcTitleText">
              {title}
            </Text>
            {subtitle ? <Text variant="jwcWaitTimeVary">{subtitle}</Text> : null}
          </VStack>
        ) : null}
        <EstWaitTimeAndRestDetails {...props} />
        <HStack alignItems="center" space={2}>
          <BrandIcon height={22} iconName="party-size" width={22} />
          <Text color="remoteCheckinPartySizeText" variant="remoteCheckinWaitTimePartySize">
            {`${props.partySizeText}: ${partySize ?? ""}`}
          </Text>
        </HStack>
        <Text color="waitlistPositionSubTextColor" px={2} variant="jwcWaitTimeVaryMobile">
          {props.waitTimeInfo.trim()}
        </Text>
        {props.showJWCShare && props.jwcShare ? (
          <ShareButton shareRestInfo={props.jwcShare} showDivider={false} />
        ) : null}
      </VStack>
      {removeBrandImage ? null : (
        <BrandImage
          alt=""
          fileName="remote-checkin-bg-img"
          height="110px"
          resizeMode="cover"
          width="100%"
        />
      )}
    </Box>
  );
}
