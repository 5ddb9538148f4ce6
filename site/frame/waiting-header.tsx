import { screenKeys } from "vornix/core/screen-keys";
import { BrandBar } from "vornix/features/header/web/brand-bar";
import type { HeaderProps } from "vornix/features/header/web/header-props";
import { Box } from "vornix/ui/elements/box";
import { GlobalMessageBanner } from "vornix/widgets/headers/web/global-message-banner";
import { PageBar } from "vornix/widgets/headers/web/page-bar";
import { conceptCode } from "../environment";
import type { Page } from "../routes/route";

const flagsOfCommon: readonly string[] = [
  "openCartSlider",
  "hideLinks",
  "isDineInLinks",
  "isDineInConfirmationPage",
] satisfies (keyof HeaderProps)[];

/** For the restaurant and the cart, beside which the logo has less room. */
const orderControls = (
  <>
    <Box boxSize="44px" />
    <Box boxSize="44px" />
  </>
);

/** Stands for a page's header until the stores have come, and leaves room for what these bring. */
export function WaitingHeader({ page }: { page?: Page }) {
  const { header = {} } = page?.options ?? {};
  const isCommon = Object.keys(header).every((flag) => flagsOfCommon.includes(flag));
  const isForOrders = screenKeys[page?.screenKey ?? ""]?.some(({ name }) => name === "menuList");
  return (
    <>
      <GlobalMessageBanner />
      {isCommon ? (
        <BrandBar brand={conceptCode} right={isForOrders && !header.hideLinks && orderControls} />
      ) : (
        <PageBar />
      )}
    </>
  );
}
