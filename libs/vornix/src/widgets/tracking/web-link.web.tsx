import { useFollowLink } from "./use-follow-link";
import type { WebLinkProps } from "./web-link";

/** A link that the web site's router follows without loading the page anew. */
export function WebLink({ href = "", className, dataLinkInfo, target, ...props }: WebLinkProps) {
  return (
    <a
      aria-label={props.label}
      className={className}
      data-link-info={dataLinkInfo}
      // Without an address, which may be on its way, it would load the page anew.
      href={href || undefined}
      onClick={useFollowLink(href, target)}
      style={{ textDecoration: "none" }}
      target={target}
    >
      {props.children}
    </a>
  );
}
