/*
 * Builds buttons from presets. A preset merges its look with the caller's props and hands them to
 * `renderButton`, which chooses a link or a plain button by `href` and adds tracking if there is a
 * name for it. Both kinds end in `LabelledButton`, which settles the label, the size and the
 * loading state.
 */
import type { ReactNode } from "react";
import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";
import type { VariantName } from "vornix/ui/style/style-types";
import { TrackComp } from "../tracking/track-comp";
import { useFollowLink } from "../tracking/use-follow-link";
import { ButtonSpinner } from "./button-spinner";
import { renderText } from "./resource-text";

export interface KVButtonProps extends Omit<PressableProps, "size"> {
  /** The key of the label in the resource bundle. The children are the default. */
  i18nKey?: string;
  size?: "small" | "large";
  /**
   * Shows a spinner instead of the label. Also disables the button, unless `isDisabled` is false.
   */
  isLoading?: boolean;
  /** The button's name in analytics. Only the phone app reports presses. */
  dataLinkInfo?: string;
}

/**
 * Any size other than "large", also a missing one, becomes "sm".
 */
export const translateSize = (size?: string): "sm" | "lg" => (size === "large" ? "lg" : "sm");

/**
 * `aria-busy` is undefined rather than false while the button isn't loading, which leaves the
 * attribute out.
 */
function LabelledButton({ i18nKey, children, size, isLoading = false, ...props }: KVButtonProps) {
  const { isDisabled = isLoading, ...button } = props;
  const label = renderText(children, i18nKey);
  const kitSize = translateSize(size);
  return (
    <Button aria-busy={isLoading || undefined} {...button} isDisabled={isDisabled} size={kitSize}>
      {isLoading ? (
        <ButtonSpinner _text={button._text} size={kitSize} variant={button.variant}>
          {label}
        </ButtonSpinner>
      ) : (
        label
      )}
    </Button>
  );
}

/**
 * Passes on all the props, `href` included, and replaces only `onPress`.
 */
function LinkButton(props: KVButtonProps) {
  const { href, hrefAttrs, onPress } = props;
  const follow = useFollowLink(href, hrefAttrs?.target);
  return (
    <LabelledButton
      {...props}
      onPress={(event) => {
        // Runs before the link is followed; if it throws, the link isn't followed.
        onPress?.(event);
        follow(event as unknown as Parameters<typeof follow>[0]);
      }}
    />
  );
}

/**
 * An empty `href` or `dataLinkInfo` counts as missing. This is called as a plain function, so the
 * link's hook has to stay in `LinkButton`: a button that gains an `href` then changes its
 * component, not the order of hooks. The name "Menu CTA" is passed on as "menu cta".
 */
function renderButton({ dataLinkInfo, ...props }: KVButtonProps): ReactNode {
  const button = props.href ? <LinkButton {...props} /> : <LabelledButton {...props} />;
  if (!dataLinkInfo) return button;
  return (
    <TrackComp className="trackContent" dataLinkInfo={dataLinkInfo.toLowerCase()}>
      {button}
    </TrackComp>
  );
}

const preset = (variant: VariantName, labelWidth?: string) => {
  // Made once for each preset. A label width applies from `md` up. The caller's props are spread
  // over the look, so a given `_text` replaces the preset's as a whole.
  const look = { variant, _text: labelWidth ? { width: { md: labelWidth } } : undefined };
  return (props: KVButtonProps) => renderButton({ ...look, ...props });
};

/**
 * Renders nothing by itself and only carries the presets.
 */
export const KVButton = Object.assign(() => null, {
  Solid: preset("solid"),
  SolidWide: preset("solid", "155px"),
  Outline: preset("outline"),
  OutlineWide: preset("outline", "155px"),
  Link: preset("link"),
  Ghost: preset("ghost"),
  Unstyled: preset("unstyled"),
});
