import { useEffect } from "react";

/** The shared script for the server's texts on these pages. It runs once, when it loads. */
const address = "/pd/common/common.js";

/** Runs the script again whenever there are new texts. */
export function useSharedScript(content: string) {
  useEffect(() => {
    if (!content) return;
    document.head.append(
      Object.assign(document.createElement("script"), { async: true, src: address }),
    );
  }, [content]);
}
