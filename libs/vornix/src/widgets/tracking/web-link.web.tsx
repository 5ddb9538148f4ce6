import type { MouseEvent } from "react";
import { useRouter } from "../hooks/use-router";
import type { WebLinkProps } from "./web-link";

/** A link that the web site's router follows without loading the page anew. */
export function WebLink({ href = "", className, dataLinkInfo, target, children }: WebLinkProps) {
  const router = useRouter();
  const follow = (event: MouseEvent) => {
    const opensElsewhere = target || event.metaKey || event.ctrlKey || event.shiftKey;
    if (opensElsewhere || !href.startsWith("/") || event.defaultPrevented) return;
    event.preventDefault();
    router.push(href);
  };
  return (
    <a
      className={className}
      data-link-info={dataLinkInfo}
      href={href}
      onClick={follow}
      style={{ textDecoration: "none" }}
      target={target}
    >
      {children}
    </a>
  );
}
