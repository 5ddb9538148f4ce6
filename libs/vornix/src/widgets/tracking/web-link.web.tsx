import { useFollowLink } from "./use-follow-link";
import type { WebLinkProps } from "./web-link";

export function WebLink({ href = "", className, dataLinkInfo, target, ...props }: WebLinkProps) {
  return (
    <a
      aria-label={props.label}
      className={className}
      data-link-info={dataLinkInfo}
      // An empty `href` would reload the page.
      href={href || undefined}
      onClick={useFollowLink(href, target)}
      style={{ textDecoration: "none" }}
      target={target}
    >
      {props.children}
    </a>
  );
}
