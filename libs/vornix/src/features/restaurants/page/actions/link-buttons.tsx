import { observer } from "mobx-react-lite";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { isValidThirdPartyLink } from "vornix/foundation/links";
import { t } from "vornix/foundation/texts";
import { isEmailValid } from "vornix/foundation/validation";
import { usePageModel } from "../use-page-model";
import { ActionButton } from "./action-button";

const openPage = ({ platformUtil }: Root, path: string) =>
  platformUtil.openLink(`${platformUtil.getBaseDomainURL() ?? ""}${path}`);

export const ApplyNowBtn = observer(function ApplyNowBtn() {
  const { platformUtil } = useStore();
  const link = usePageModel().selectedRestaurantInLocation?.actionButtonLinks?.restHireLink;
  if (!link) return null;
  return (
    <ActionButton
      href={link}
      onPress={() => platformUtil.openLink(link)}
      trackedAs="apply now rdp cta"
      variant="restaurantDetails_ActionButtons_ApplyNowButton"
    >
      {t("label.restdetails.actionbuttons.applynow", "Apply now")}
    </ActionButton>
  );
});

export const HappHourBtn = observer(function HappHourBtn() {
  const root = useStore();
  const { isHappyHourEnabled, showHappyHour, happyHourLinkForRD } = usePageModel();
  if (!isHappyHourEnabled || !showHappyHour) return null;
  return (
    <ActionButton
      href={happyHourLinkForRD}
      onPress={() => openPage(root, `${happyHourLinkForRD}?happyhoursource=app`)}
      trackedAs="happy hour rdp cta"
      variant="restaurantDetails_ActionButtons_ApplyNowButton"
    >
      {t("label.restdetails.actionbuttons.happyhour", "Happy Hour")}
    </ActionButton>
  );
});

export const LiveMusicBtn = observer(function LiveMusicBtn() {
  const root = useStore();
  const { isLiveMusicEnabled, showEventCalendar, liveMusicLink } = usePageModel();
  if (!isLiveMusicEnabled || !showEventCalendar) return null;
  return (
    <ActionButton
      href={liveMusicLink}
      onPress={() => openPage(root, liveMusicLink)}
      // The two spaces are part of the name in the analytics reports.
      trackedAs="live music  rdp cta"
      variant="restaurantDetails_ActionButtons_ApplyNowButton"
    >
      {t("label.restdetails.actionbuttons.livemusic", "Live Music")}
    </ActionButton>
  );
});

/** For a franchise restaurant, opens the franchisee's own page or an e-mail to them. */
export const PrivateDiningBtn = observer(function PrivateDiningBtn() {
  const root = useStore();
  const { showPrivateDining, privateDiningHome, selectedRestaurantInLocation } = usePageModel();
  const { features, actionButtonLinks } = selectedRestaurantInLocation ?? {};
  const contact = actionButtonLinks?.thirdPartyPDLink;
  const isFranchise = features?.franchiseLocation;
  if (!showPrivateDining || (isFranchise && !contact)) return null;
  const mail = isEmailValid(contact) && `mailto:${contact}`;
  const page = isValidThirdPartyLink(contact) && contact;
  const link = isFranchise ? mail || page : privateDiningHome;
  function ask() {
    if (!link) return undefined;
    return isFranchise ? root.platformUtil.openLink(link) : openPage(root, link);
  }
  return (
    <ActionButton
      href={link || undefined}
      onPress={ask}
      trackedAs="group dining sidebar cta"
      variant="restaurantDetails_ActionButtons_ApplyNowButton"
    >
      {t("label.restdetails.actionbuttons.privatedining", "Private Dining")}
    </ActionButton>
  );
});
