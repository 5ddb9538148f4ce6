import { observer } from "mobx-react-lite";
import { Fragment } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import { BackToMenu } from "./back-to-menu";

/** A category in the breadcrumbs: its name, and its code in URLs. */
interface Crumb {
  name: string;
  link: string;
}

interface DesktopHeaderProps {
  categoryName: Crumb;
  subCategoryName: Crumb;
  subSubCategoryName: Crumb;
  anchorSlug: string;
}

/** The breadcrumbs above a dish. Narrow windows have only a link back to the menu. */
export const MenuItemDetailsHeader = observer(function MenuItemDetailsHeader() {
  const { breadCrumbLinks } = useMenuList();
  const anchorSlug = breadCrumbLinks.categoryName.link;
  return useIsNarrow() ? (
    <MobileHeader anchorSlug={anchorSlug} subCategoryName={breadCrumbLinks.subCategoryName} />
  ) : (
    <DesktopHeader {...breadCrumbLinks} anchorSlug={anchorSlug} />
  );
});

const menuAddress = (...codes: (string | null)[]) => ["/menu", ...codes.filter(Boolean)].join("/");

const DesktopHeader = observer(function DesktopHeader(props: DesktopHeaderProps) {
  const { categoryName, subCategoryName, subSubCategoryName, anchorSlug } = props;
  const { defaultCategoryCode } = useMenuList().menuListModel;
  const belowCategory = {
    href: menuAddress(anchorSlug, subCategoryName.link),
    trackedAs: `${subCategoryName.name} link`,
  };
  const crumbs = [
    { name: "Back To Menu", href: menuAddress(defaultCategoryCode), trackedAs: "back to menu" },
    {
      name: categoryName.name,
      href: menuAddress(anchorSlug),
      trackedAs: `${categoryName.name} link`,
    },
    { name: subCategoryName.name, ...belowCategory },
    { name: subSubCategoryName.name, ...belowCategory },
  ].filter(({ name }) => name);
  return (
    <HStack
      accessibilityLabel="The way to this dish"
      alignItems="center"
      minHeight="44px"
      px={5}
      role="navigation"
    >
      {crumbs.map(({ name, href, trackedAs }, index) => (
        <Fragment key={name}>
          {index > 0 && (
            <Box variant="desktopBreadcrumbCaret">
              <ArrowIcon direction="right" height={10} width={4} />
            </Box>
          )}
          <LinkComp
            className="trackContent"
            dataLinkInfo={`menu item details desktop header | ${trackedAs}`}
            href={href}
          >
            <Text
              color={index === 0 ? "menuDetailsBackToMenu" : undefined}
              lineHeight="44px"
              variant={index < 2 || index < crumbs.length - 1 ? middle : last}
            >
              {name}
            </Text>
          </LinkComp>
        </Fragment>
      ))}
    </HStack>
  );
});

const middle = "desktopBreadcrumbVariant";
const last = "desktopLastBreadcrumbVariant";

const MobileHeader = observer(function MobileHeader({
  anchorSlug,
  subCategoryName,
}: Pick<DesktopHeaderProps, "anchorSlug" | "subCategoryName">) {
  const { menuListModel, orderSettingsModel } = useMenuList();
  const href = orderSettingsModel.isDineInEnabled
    ? menuAddress(menuListModel.defaultCategoryCode)
    : menuAddress(anchorSlug, subCategoryName.link);
  return <BackToMenu href={href} />;
});
