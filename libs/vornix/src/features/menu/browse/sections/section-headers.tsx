import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { getTextFromHtml } from "vornix/widgets/layout/text-from-html";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { PlatformImage } from "vornix/widgets/media/platform-image";
import { LinkComp } from "vornix/widgets/tracking/link-comp";

interface SectionHeaderNewProps {
  sectionName: string;
  longDescription?: string;
  /** Whether the category has subcategories. */
  hasSub?: boolean;
  /** The path of the category's page on the web site. */
  slug: string;
  /** The URL that the heading links to instead of `slug`. */
  externalLinkUrl?: string;
}

const htmlStyle = { color: "categoriesHeadingColor", fontSize: 14, textAlign: "center" } as const;

/** The heading of a category. */
export const SectionHeaderNew = (props: SectionHeaderNewProps) => (
  <Box alignItems="center" pb={props.hasSub ? 1 : 4} pt={6}>
    <LinkComp href={props.externalLinkUrl ?? props.slug}>
      <Text
        accessibilityLabel={props.sectionName}
        accessibilityRole="header"
        color="categoriesHeadingColor"
        textAlign="center"
        textTransform="uppercase"
        variant="categoryFontSize"
      >
        {props.sectionName}
      </Text>
    </LinkComp>
    {props.longDescription ? (
      <HtmlComp baseStyle={htmlStyle} innerHtml={props.longDescription} />
    ) : null}
  </Box>
);

interface SubSectionHeaderNewProps {
  subCategoryName: string;
  slug: string;
  longDescription?: string;
}

export function SubSectionHeaderNew(props: SubSectionHeaderNewProps) {
  const { subCategoryName, slug, longDescription = "" } = props;
  const text = getTextFromHtml({ htmlContent: longDescription });
  return (
    <Box alignItems="center" pb={3} pt={2} space={1}>
      <LinkComp href={slug}>
        <Text
          accessibilityRole="header"
          aria-level={3}
          color="categoriesHeadingColor"
          textAlign="center"
          textTransform="uppercase"
          variant="subCategoryFontSize"
        >
          {subCategoryName}
        </Text>
      </LinkComp>
      {text ? (
        <Text color="categoriesDescriptionColor" fontSize={12} textAlign="center">
          {text}
        </Text>
      ) : null}
      {!text && longDescription ? <HtmlComp innerHtml={longDescription} /> : null}
    </Box>
  );
}

interface SubSubSectionHeaderProps {
  subSubCategoryName: string;
  isFirstSubSubCategory: boolean;
}

export const SubSubSectionHeader = (props: SubSubSectionHeaderProps) => (
  <Text
    accessibilityRole="header"
    aria-level={4}
    fontFamily="headingSecondary"
    pb={2}
    pt={{ base: 2, md: props.isFirstSubSubCategory ? 2 : 6 }}
    textAlign="center"
    textTransform="uppercase"
    variant="subSubCategoryFontSize"
  >
    {props.subSubCategoryName}
  </Text>
);

/** A category's pictures for wide and for narrow windows. */
interface SectionPictures {
  imageURL?: string;
  imageAltText?: string;
  mobileBrowseImageURL?: string;
  mobileBrowseImageAltText?: string;
}

/** Returns the category's picture for the window's width, if it has one. */
export function useSectionPicture(section: SectionPictures) {
  const [uri, alt] = useIsNarrow()
    ? [section.mobileBrowseImageURL, section.mobileBrowseImageAltText]
    : [section.imageURL, section.imageAltText];
  return uri ? { uri, alt } : undefined;
}

interface SectionHeaderWithImageProps {
  picture: { uri: string; alt?: string };
  longDescription?: string;
}

/** A picture that replaces the heading of a category. */
export const SectionHeaderWithImage = ({ picture, ...props }: SectionHeaderWithImageProps) => (
  <Box pb={3} space={2}>
    <Box height={{ base: 32, md: 56 }} overflow="hidden" rounded={8} width="100%">
      <PlatformImage
        alt={picture.alt ?? ""}
        imageUri={picture.uri}
        resizeMode="contain"
        style={{ height: "100%", width: "100%" }}
      />
    </Box>
    {props.longDescription ? (
      <Text color="categoriesHeadingColor" textAlign="center">
        {props.longDescription}
      </Text>
    ) : null}
  </Box>
);
