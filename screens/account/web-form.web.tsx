import ApiServices from "vornix/api/api-services";

/**
 * The browser's own frame stands in for the phone's web view, and a page of the sandbox for the
 * privacy portal's.
 */
export const WebForm = ({ address }: { address: string }) => (
  <iframe
    src={ApiServices.Config.getDefaultAPIPrefix() + new URL(address).pathname}
    style={{ border: 0, flex: 1 }}
    title="Web page"
  />
);
