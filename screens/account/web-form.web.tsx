import ApiServices from "vornix/api/api-services";

/**
 * In the preview, an iframe replaces the web view, and a page of the sandbox the privacy portal.
 */
export const WebForm = ({ address }: { address: string }) => (
  <iframe
    src={ApiServices.Config.getDefaultAPIPrefix() + new URL(address).pathname}
    style={{ border: 0, flex: 1 }}
    title="Web page"
  />
);
