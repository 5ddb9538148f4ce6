import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { useIsNarrow } from "../../hooks/use-is-narrow";
import { useRouter } from "../../hooks/use-router";
import { BackControl } from "./back-control";
import { HomeLogo } from "./home-link";
import { PageBar } from "./page-bar";
import { SignInButton } from "./sign-in-button";

interface MinimalHeaderProps {
  showSignIn?: boolean;
  showBackArrow?: boolean;
  isPrivateDiningPage?: boolean;
  /** Set this if the header is in a dialog, which has no banner above it. */
  isUsedOnModal?: boolean;
  hideLogoOnMinimalHeader?: boolean;
}

export const MinimalHeader = observer(function MinimalHeader(props: MinimalHeaderProps) {
  const { hideLogoOnMinimalHeader: hidesLogo = false, isUsedOnModal = false } = props;
  const { common, platformUtil } = useStore();
  const isNarrow = useIsNarrow();
  const router = useRouter();
  const back = () => {
    if (props.isPrivateDiningPage) platformUtil.navigateToRoute("/private-dining/home");
    else router.back();
  };
  return (
    <PageBar
      borderBottomWidth={isNarrow || hidesLogo ? 0 : 1}
      globalBannerShown={!isUsedOnModal && Boolean(common.shouldShowGlobalBanner)}
      isMobile={isNarrow}
      left={props.showBackArrow && <BackControl onPress={back} />}
      right={
        props.showSignIn && (
          <SignInButton
            logIn={t("label.minimalHeader.login.btn", "Log In")}
            logOut={t("label.minimalHeader.logout.btn", "Log Out")}
          />
        )
      }
      variant="brandMinimalHeader"
    >
      {hidesLogo ? null : <HomeLogo />}
    </PageBar>
  );
});
