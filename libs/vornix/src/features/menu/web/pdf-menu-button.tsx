import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { PdfMenuRow } from "./pdf-menu-row";

/** A link to the restaurant's menu as a PDF, if there is one. */
export const PDFMenuButton = observer(function PDFMenuButton({
  buttonText,
}: {
  buttonText: string;
}) {
  const menuList = useMenuList();
  const { restaurantId } = menuList;
  const { PdfMenuURL } = menuList.menuListModel;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another restaurant has another menu
  useEffect(() => inBackground(menuList.getPDFMenuURL()), [menuList, restaurantId]);
  if (restaurantId && PdfMenuURL === undefined) return <PdfMenuRow />;
  if (!PdfMenuURL) return null;
  return (
    <PdfMenuRow>
      <KVButton.Unstyled
        _text={{
          color: "secondary.300",
          textDecoration: "none",
          variant: "pdfMenuButtonText",
        }}
        borderColor="secondary.300"
        borderWidth={2}
        dataLinkInfo="menu-pdf-cta"
        href={PdfMenuURL}
        hrefAttrs={{ target: "_blank", rel: "noopener" }}
        minHeight="44px"
        px={4}
      >
        {buttonText}
      </KVButton.Unstyled>
    </PdfMenuRow>
  );
});
