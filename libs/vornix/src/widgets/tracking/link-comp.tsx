import { Children, cloneElement, type ReactElement, type ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";
import { useRouter } from "../hooks/use-router";
import { WebLink } from "./web-link";

interface LinkCompProps {
  /** A path of the web site, or a full address. */
  href?: string;
  /** Passes `isActive` to the only child: whether `href` is the page's path with its query. */
  showActive?: boolean;
  /** Also counts paths that begin with `href` as active. */
  isPrefixMatch?: boolean;
  className?: string;
  dataLinkInfo?: string;
  showUnderline?: boolean;
  target?: string;
  /** The link's name for screen readers. */
  label?: string;
  children?: ReactNode;
}

export function isActivePath(path: string, href = "", isPrefixMatch = false): boolean {
  if (isPrefixMatch) return path !== "" && href !== "" && path.startsWith(href);
  return path === href;
}

/** A link on the web site. The phone app renders only the children. */
export function LinkComp(props: LinkCompProps) {
  const { href, showActive, isPrefixMatch, className, showUnderline, children } = props;
  const isPhoneApp = useIsPhoneApp();
  const { asPath } = useRouter();
  if (isPhoneApp) return <Box>{children}</Box>;

  const isActive = isActivePath(asPath, href, isPrefixMatch);
  const only = () => Children.only(children) as ReactElement<{ isActive?: boolean }>;
  return (
    <WebLink
      className={`${showUnderline ? "show-underline " : ""}${className ?? ""}`}
      dataLinkInfo={props.dataLinkInfo}
      href={href}
      label={props.label}
      target={props.target}
    >
      {showActive ? cloneElement(only(), { isActive }) : children}
    </WebLink>
  );
}
