import type { IconName } from "vornix/assets/icon-names";
import { Button } from "vornix/ui/elements/button";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { SheetTitle } from "vornix/widgets/sheets/sheet-title";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface ConfirmationAccessContentProps {
  title: string;
  /** HTML that may contain `<b>`. */
  bodyText: string;
  allowButtonLabel: string;
  rejectButtonLabel: string;
  onAllow: () => void;
  onReject: () => void;
  /** Shown instead of `imageName` if both are set. */
  iconName?: IconName;
  imageName?: string;
}

const bold = { b: { fontWeight: 500 } };

/** Asks the guest for permissions. */
export const ConfirmationAccessContent = (props: ConfirmationAccessContentProps) => (
  <ScrollView alwaysBounceVertical={false} flexGrow={0} flexShrink={1}>
    <VStack alignItems="center" pb={2} pt={6} px={5} space={4}>
      {props.iconName ? (
        <BrandIcon height={64} iconName={props.iconName} width={100} />
      ) : props.imageName ? (
        <BrandImage
          alt=""
          fileName={props.imageName}
          height="120px"
          resizeMode="contain"
          width="130px"
        />
      ) : null}
      <SheetTitle
        fontFamily="headingSecondary"
        fontSize={24}
        role="heading"
        textAlign="center"
        variant="notificationsPopupText"
      >
        {props.title}
      </SheetTitle>
      <HtmlComp
        baseStyle={{ color: "themeGrey", fontSize: 18, fontWeight: 300, textAlign: "center" }}
        innerHtml={props.bodyText}
        tagsStyles={bold}
      />
      <VStack alignItems="center" space={1} width="100%">
        <Button
          _text={{ color: "white", fontSize: 20 }}
          minHeight="52px"
          onPress={() => props.onAllow()}
          width="90%"
        >
          {props.allowButtonLabel}
        </Button>
        <Button
          _text={{ color: "themeGrey", fontSize: 16 }}
          onPress={() => props.onReject()}
          variant="ghost"
          width="90%"
        >
          {props.rejectButtonLabel}
        </Button>
      </VStack>
    </VStack>
  </ScrollView>
);
